using System.Collections;
using Lumo.Foundation.Timing;
using Lumo.Platform.Animation;
using Lumo.Platform.Scenes;

namespace Lumo.View.Show;

/// <summary>Comes up after a while, and blows up whoever steps on it. Another takes its place.</summary>
public sealed class Mine : Target
{
    private const float Reach = 0.45f;

    private SceneObject model = null!;
    private SceneObject shadow = null!;
    private float age;

    /// <summary>Seconds that it stays buried.</summary>
    public float Delay { get; set; } = 6;
    public SceneObject? Explosion { get; set; }

    public override bool IsInTheWay => false;

    protected override void OnStart()
    {
        base.OnStart();
        model = Object.Find("model")!;
        shadow = Object.Find("shadow")!;
    }

    protected override void OnFrame(float deltaTime)
    {
        age += deltaTime;
        model.GetInChildren<Animator>()?.SetBool("Ready", age > Delay);
        if (age < Delay + 0.5f || Battle.FindWalker(Object.Position + Vector3.Left * Reach, Reach * 2) is null)
            return;
        if (Explosion?.Copy(Battle.Object) is { } explosion)
            explosion.Position = Object.Position + new Vector3(0, 0.35f, -0.1f);
        Battle.Blast(Object.Position, 1);
        age = float.NegativeInfinity;
        Run(Return());
    }

    private IEnumerator Return()
    {
        model.Active = shadow.Active = false;
        yield return new WaitSeconds(5);
        model.Active = shadow.Active = true;
        age = 0;
    }
}
