/*
 * Gives a contraption a regular shooting rhythm. The constructor builds the detector and the loop,
 * Init stores a timer on the entity, and UpdateAI ticks the loop, which ends in OnTickEnd and so
 * in Shoot. Subclasses change the parts by overriding the virtual methods.
 */
namespace Lumo.Vanilla.GameContent.Contraptions;

/// <summary>Shoots like the dispensers, for contraptions whose evocation stands in a behaviour of its own.</summary>
public abstract class ContraptionShooterBehaviour : AIEntityBehaviour
{
    public const int ATTACK_INTERVAL_MIN = DispenserFamily.ATTACK_INTERVAL_MIN;
    public const int ATTACK_INTERVAL_MAX = DispenserFamily.ATTACK_INTERVAL_MAX;
    /// <summary>
    /// A region of its own keeps this timer apart from the one in DispenserFamily, though both are
    /// named ShootTimer.
    /// </summary>
    public const string PROP_REGION = "contraption_shooter";

    [EntityPropertyRegistry(PROP_REGION)]
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_SHOOT_TIMER = new("ShootTimer");

    protected readonly Detector detector;
    private readonly ShootingLoop loop;

    protected ContraptionShooterBehaviour(string nsp, string name) : base(nsp, name)
    {
        // This virtual call comes before the body of a subclass constructor, so an override must
        // not count on anything set there. The loop needs the detector and is therefore built
        // second.
        detector = GetDetector();
        loop = new ShootingLoop(detector, OnTickEnd, GetTimerTime);
    }

    public override void Init(Entity entity)
    {
        base.Init(entity);
        SetShootTimer(entity, new FrameTimer(GetTimerTime(entity)));
    }

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        // During an evocation the loop is not ticked, so regular shots pause and the timer stands
        // still.
        if (!entity.IsEvoked())
            loop.Tick(entity, GetShootTimer(entity));
    }

    /// <summary>The time has come, and somebody is there.</summary>
    public virtual void OnTickEnd(Entity entity) => Shoot(entity);

    public virtual Entity? Shoot(Entity entity)
    {
        entity.TriggerAnimation("Shoot");
        return entity.ShootProjectile();
    }

    protected virtual int GetTimerTime(Entity entity) =>
        ShootingLoop.GetInterval(entity, ATTACK_INTERVAL_MIN, ATTACK_INTERVAL_MAX);

    protected virtual Detector GetDetector() => new DispenserDetector { ignoreHighEnemy = true };

    public static FrameTimer? GetShootTimer(Entity entity) => entity.GetBehaviourField(PROP_SHOOT_TIMER);
    public static void SetShootTimer(Entity entity, FrameTimer? timer) => entity.SetBehaviourField(PROP_SHOOT_TIMER, timer);
}
