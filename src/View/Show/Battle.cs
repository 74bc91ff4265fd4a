using Lumo.Platform.Scenes;

namespace Lumo.View.Show;

/// <summary>A little battle that plays itself: it knows who stands in which lane.</summary>
public sealed class Battle : Component
{
    private readonly List<Walker> walkers = [];
    private readonly List<Target> targets = [];

    public void Add(Walker walker) => walkers.Add(walker);
    public void Add(Target target) => targets.Add(target);

    /// <summary>The first walker in the lane of a place, so far to its right at most.</summary>
    public Walker? FindWalker(Vector3 place, float reach) => Nearest(walkers, place, reach, w => w.IsUp);

    /// <summary>What a walker runs into, so far to its left at most.</summary>
    public Target? FindTarget(Vector3 place, float reach) => Nearest(targets, place, -reach, _ => true);

    private static T? Nearest<T>(List<T> all, Vector3 place, float reach, Func<T, bool> counts) where T : Component
    {
        T? nearest = null;
        var least = 1f;
        foreach (var one in all)
        {
            var share = (one.Object.Position.X - place.X) / reach;
            if (share < 0 || share >= least || MathF.Abs(one.Object.Position.Z - place.Z) > 0.3f || !counts(one))
                continue;
            (nearest, least) = (one, share);
        }
        return nearest;
    }
}
