using System.Collections;
using Lumo.Foundation.Timing;
using Lumo.Platform.Animation;
using Lumo.Platform.Scenes;

namespace Lumo.View.Show;

/// <summary>Lets a walker stop at a distance, draw its bow, and shoot.</summary>
public sealed class Archer : Component
{
    private const float DrawTime = 1.1f;

    private Animator? animator;
    private Walker walker = null!;

    public SceneObject? Arrow { get; set; }
    public float Reach { get; set; } = 4.7f;

    protected override void OnStart()
    {
        animator = Object.GetInChildren<Animator>();
        walker = Object.Get<Walker>()!;
        walker.Reach = Reach;
        Run(Shoot());
    }

    private IEnumerator Shoot()
    {
        while (true)
        {
            animator?.SetBool("ArrowVisible", true);
            for (var drawn = 0f; drawn < 1; drawn += Tree.DeltaTime / DrawTime)
            {
                animator?.SetFloat("BowBlend", walker.IsStopped ? drawn : 0);
                yield return null;
                if (!walker.IsStopped)
                    drawn = 0;
            }
            yield return new WaitSeconds(0.3f);
            if (walker.IsStopped)
            {
                animator?.SetFloat("BowBlend", 0);
                animator?.SetBool("ArrowVisible", false);
                if (Arrow?.Copy(walker.Battle.Object) is { } arrow)
                    arrow.Position = Object.Position + new Vector3(-0.45f, 0.53f, -0.1f);
            }
            yield return new WaitSeconds(0.9f);
        }
    }
}
