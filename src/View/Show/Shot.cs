using Lumo.Platform.Scenes;

namespace Lumo.View.Show;

/// <summary>Flies along its lane until it hits somebody: walkers on its way to the right, machines to the left.</summary>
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
        var walker = way > 0 ? battle.FindWalker(Object.Position, way + 0.1f) : null;
        var isHit = way > 0 ? walker is not null : battle.FindTarget(Object.Position, 0.3f - way) is not null;
        Object.Position += Vector3.Right * way;
        if (!isHit && Object.Position.X is > 0 and < End)
            return;
        walker?.Hit(Damage);
        if (isHit && Splash?.Copy(battle.Object) is { } splash)
            splash.Position = Object.Position;
        Object.Destroy();
    }
}
