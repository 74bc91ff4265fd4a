using Lumo.Platform.Scenes;

namespace Lumo.View.Show;

/// <summary>Flies along its lane until it hits somebody.</summary>
public sealed class Shot : Component
{
    private const float End = 12;

    private Battle battle = null!;

    public float Speed { get; set; } = 4;
    public int Damage { get; set; } = 1;

    /// <summary>What is seen where it hits.</summary>
    public SceneObject? Splash { get; set; }

    protected override void OnStart() => battle = Object.GetInParents<Battle>()!;

    protected override void OnFrame(float deltaTime)
    {
        var way = Speed * deltaTime;
        var hit = battle.FindWalker(Object.Position, way + 0.1f);
        Object.Position += Vector3.Right * way;
        if (hit is null && Object.Position.X < End)
            return;
        if (hit is not null)
        {
            hit.Hit(Damage);
            if (Splash?.Copy(battle.Object) is { } splash)
                splash.Position = Object.Position;
        }
        Object.Destroy();
    }
}
