using Lumo.Platform.Scenes;

namespace Lumo.View.Show;

/// <summary>A little battle that plays itself: it knows who stands in which lane.</summary>
public sealed class Battle : Component
{
    private const float Street = 10.9f;
    private const float Gap = 0.95f;

    private readonly List<Walker> walkers = [];
    private readonly List<Target> targets = [];
    private float shake;

    /// <summary>What trembles when something blows up.</summary>
    public SceneObject? Eye { get; set; }

    /// <summary>Where pickups fly to.</summary>
    public Purse? Purse { get; set; }

    public void Add(Walker walker) => walkers.Add(walker);
    public void Add(Target target) => targets.Add(target);

    /// <summary>The first walker in the lane of a place, so far to its right at most.</summary>
    public Walker? FindWalker(Vector3 place, float reach) => Nearest(walkers, place, reach, w => w.IsUp);

    /// <summary>What a walker runs into, so far to its left at most.</summary>
    public Target? FindTarget(Vector3 place, float reach) => Nearest(targets, place, -reach, t => t.IsInTheWay);

    /// <summary>Where somebody new comes from: behind the last of the lane, so that nobody stands in another.</summary>
    public Vector3 FindStart(Vector3 place)
    {
        var last = Street;
        foreach (var walker in walkers)
        {
            if (walker.IsUp && IsSameLane(walker, place))
                last = Math.Max(last, walker.Object.Position.X + Gap);
        }
        return place with { X = last + Random.Shared.NextSingle() };
    }

    /// <summary>Throws back everybody who stands too near.</summary>
    public void Blast(Vector3 place, float reach)
    {
        shake = 0.5f;
        foreach (var walker in walkers)
        {
            if (walker.IsUp && IsSameLane(walker, place) && MathF.Abs(walker.Object.Position.X - place.X) < reach)
                walker.FlyOff();
        }
    }

    protected override void OnLateFrame(float deltaTime)
    {
        if (Eye is null || shake <= 0)
            return;
        shake = Math.Max(0, shake - deltaTime);
        var time = (float)Tree.Time * 60;
        Eye.LocalAngles = new(0, 0, MathF.Sin(time * 0.9f) * shake * shake * 2.5f);
    }

    private static bool IsSameLane(Component one, Vector3 place) => MathF.Abs(one.Object.Position.Z - place.Z) < 0.3f;

    private static T? Nearest<T>(List<T> all, Vector3 place, float reach, Func<T, bool> counts) where T : Component
    {
        T? nearest = null;
        var least = 1f;
        foreach (var one in all)
        {
            var share = (one.Object.Position.X - place.X) / reach;
            if (share < 0 || share >= least || !one.IsActiveAndEnabled || !IsSameLane(one, place) || !counts(one))
                continue;
            (nearest, least) = (one, share);
        }
        return nearest;
    }
}
