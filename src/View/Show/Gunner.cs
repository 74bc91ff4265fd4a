using Lumo.Platform.Animation;
using Lumo.Platform.Scenes;

namespace Lumo.View.Show;

/// <summary>A machine that fires when somebody walks in its lane.</summary>
public sealed class Gunner : Target
{
    private Animator? animator;
    private float wait;

    public SceneObject? Shot { get; set; }
    public Vector3 Muzzle { get; set; } = new(0.4f, 0.2f, -0.05f);
    public float Interval { get; set; } = 1.4f;
    public float Reach { get; set; } = 8;

    protected override void OnStart()
    {
        base.OnStart();
        animator = Object.GetInChildren<Animator>();
        wait = Random.Shared.NextSingle() * Interval;
    }

    protected override void OnFrame(float deltaTime)
    {
        wait -= deltaTime;
        if (wait > 0 || Battle.FindWalker(Object.Position, Reach) is null)
            return;
        wait = Interval;
        animator?.SetTrigger("Shoot");
        if (Shot?.Copy(Battle.Object) is { } shot)
            shot.Position = Object.Position + Muzzle;
    }
}
