using Lumo.Platform.Scenes;

namespace Lumo.View.Show;

/// <summary>A machine that throws out energy now and then.</summary>
public sealed class Furnace : Target
{
    private float wait = 4 + Random.Shared.NextSingle() * 20;

    public SceneObject? Drop { get; set; }

    protected override void OnFrame(float deltaTime)
    {
        wait -= deltaTime;
        if (wait > 0)
            return;
        wait = 16 + Random.Shared.NextSingle() * 10;
        if (Drop?.Copy(Battle.Object) is { } drop)
            drop.Position = Object.Position + new Vector3(0.1f, 0.3f, -0.1f);
    }
}
