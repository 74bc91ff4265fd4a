using Lumo.Platform.Scenes;

namespace Lumo.View.Show;

/// <summary>A machine that walkers stop at.</summary>
public class Target : Component
{
    protected Battle Battle { get; private set; } = null!;

    /// <summary>Whether walkers have to bite their way through it.</summary>
    public virtual bool IsInTheWay => true;

    protected override void OnStart()
    {
        Battle = Object.GetInParents<Battle>() ?? throw new InvalidOperationException("there is no battle above it");
        Battle.Add(this);
    }
}
