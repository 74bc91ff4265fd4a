using System.Collections;
using Lumo.Foundation.Timing;
using Lumo.Platform.Animation;
using Lumo.Platform.Scenes;

namespace Lumo.View.Show;

/// <summary>Shuffles along its lane, bites what stands in its way, loses its hat, falls asleep at last, and comes again.</summary>
public sealed class Walker : Component
{
    private const int Standing = 0, Walking = 1;
    private const int Shooting = 0, Reaching = 1, Biting = 2;
    private const float Gravity = 9;

    private Animator? animator;
    private SceneObject model = null!;
    private SceneObject? hat;
    private int health;

    public float Speed { get; set; } = 0.25f;
    public int Health { get; set; } = 11;

    /// <summary>How near it comes to what stands in its way.</summary>
    public float Reach { get; set; } = 0.62f;

    /// <summary>Whether nothing stands in its way.</summary>
    public bool Floats { get; set; }

    /// <summary>What rises from it while it sleeps, and what remains of it.</summary>
    public SceneObject? Snore { get; set; }
    public SceneObject? Smoke { get; set; }

    public Battle Battle { get; private set; } = null!;
    public bool IsUp => health > 0;
    public bool IsStopped { get; private set; }

    public void Hit(int damage)
    {
        health -= damage;
        animator?.SetTrigger("Hit");
        if (hat is { Active: true } && health <= Health / 2)
            LoseHat();
        if (health <= 0)
            Run(Fall());
    }

    /// <summary>Thrown back in a bow, it falls while it flies.</summary>
    public void FlyOff()
    {
        health = 0;
        if (hat is { Active: true })
            LoseHat();
        Run(Fall());
        Run(Fly());
    }

    protected override void OnStart()
    {
        Battle = Object.GetInParents<Battle>() ?? throw new InvalidOperationException("there is no battle above it");
        Battle.Add(this);
        animator = Object.GetInChildren<Animator>();
        model = Object.Find("model")!;
        hat = Object.Find("hat");
        health = Health;
    }

    protected override void OnFrame(float deltaTime)
    {
        if (!IsUp)
            return;
        IsStopped = !Floats && Battle.FindTarget(Object.Position, Reach) is not null;
        animator?.SetInt("WalkState", IsStopped ? Standing : Walking);
        animator?.SetInt("ArmState", !IsStopped ? Reaching : Reach > 1 ? Shooting : Biting);
        if (!IsStopped)
            Object.Position += Vector3.Left * (Speed * deltaTime);
        if (Object.Position.X < 3.4f)
            Run(Leave());
    }

    private void LoseHat()
    {
        var lost = hat!.Copy(Battle.Object);
        (lost.Position, lost.Angles) = (hat.Position, hat.Angles);
        lost.Add(new Tossed { Ground = Object.Position.Y + 0.05f });
        hat.Active = false;
    }

    private IEnumerator Fall()
    {
        animator?.SetBool("Dead", true);
        yield return new WaitSeconds(1.1f);
        var snore = Snore?.Copy(Battle.Object);
        snore?.Position = Object.Position + new Vector3(0.62f, 0.3f, -0.2f);
        yield return new WaitSeconds(2.6f);
        snore?.Destroy();
        yield return Leave();
    }

    private IEnumerator Fly()
    {
        var (height, speed) = (0f, 3.4f);
        while (height >= 0)
        {
            yield return null;
            speed -= Gravity * Tree.DeltaTime;
            height += speed * Tree.DeltaTime;
            model.LocalPosition = new(0, Math.Max(0, height), 0);
            Object.Position += Vector3.Right * (1.1f * Tree.DeltaTime);
        }
    }

    /// <summary>Goes up in smoke, and begins anew at the street.</summary>
    private IEnumerator Leave()
    {
        health = 0;
        if (Smoke?.Copy(Battle.Object) is { } smoke)
            smoke.Position = Object.Position + new Vector3(0.35f, 0.15f, -0.2f);
        yield return new WaitSeconds(0.12f);
        Object.Position = Battle.FindStart(Object.Position);
        animator?.SetBool("Dead", false);
        hat?.Active = true;
        health = Health;
    }
}
