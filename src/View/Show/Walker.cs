using System.Collections;
using Lumo.Foundation.Timing;
using Lumo.Platform.Animation;
using Lumo.Platform.Scenes;

namespace Lumo.View.Show;

/// <summary>Shuffles along its lane, bites what stands in its way, loses its hat, falls, and comes again.</summary>
public sealed class Walker : Component
{
    private const int Standing = 0, Walking = 1;
    private const int Reaching = 1, Biting = 2;

    private Battle battle = null!;
    private Animator? animator;
    private SceneObject? hat;
    private int health;

    public float Speed { get; set; } = 0.16f;
    public int Health { get; set; } = 9;

    /// <summary>Where it comes from.</summary>
    public float Start { get; set; } = 11;

    /// <summary>What remains of it.</summary>
    public SceneObject? Smoke { get; set; }

    public bool IsUp => health > 0;

    public void Hit(int damage)
    {
        health -= damage;
        animator?.SetTrigger("Hit");
        if (hat is { Active: true } && health <= Health / 2)
            LoseHat();
        if (health <= 0)
            Run(Fall());
    }

    protected override void OnStart()
    {
        battle = Object.GetInParents<Battle>() ?? throw new InvalidOperationException("there is no battle above it");
        battle.Add(this);
        animator = Object.GetInChildren<Animator>();
        hat = Object.Find("hat");
        health = Health;
    }

    protected override void OnFrame(float deltaTime)
    {
        if (!IsUp)
            return;
        var bites = battle.FindTarget(Object.Position, 0.62f) is not null;
        animator?.SetInt("WalkState", bites ? Standing : Walking);
        animator?.SetInt("ArmState", bites ? Biting : Reaching);
        if (!bites)
            Object.Position += Vector3.Left * (Speed * deltaTime);
    }

    private void LoseHat()
    {
        var lost = hat!.Copy(battle.Object);
        (lost.Position, lost.Angles) = (hat.Position, hat.Angles);
        lost.Add(new Tossed { Ground = Object.Position.Y + 0.05f });
        hat.Active = false;
    }

    private IEnumerator Fall()
    {
        animator?.SetBool("Dead", true);
        yield return new WaitSeconds(2);
        if (Smoke?.Copy(battle.Object) is { } smoke)
            smoke.Position = Object.Position + new Vector3(0.3f, 0.1f, 0);
        yield return new WaitSeconds(0.1f);
        Object.Position = Object.Position with { X = Start + Random.Shared.NextSingle() };
        animator?.SetBool("Dead", false);
        hat?.Active = true;
        health = Health;
    }
}
