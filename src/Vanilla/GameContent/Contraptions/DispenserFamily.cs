/*
 * Supplies the timer, detector and shooting loop for dispensers but does not start them. A
 * subclass has to call InitShootTimer once and then ShootTick on each tick it wants to count; the
 * loop calls OnShootTick, which calls Shoot.
 */
namespace Lumo.Vanilla.GameContent.Contraptions;

/// <summary>Shooters that wait, look along their lane, and fire when somebody is there.</summary>
public abstract class DispenserFamily : ContraptionBehaviour
{
    public const int ATTACK_INTERVAL_MIN = 40;
    public const int ATTACK_INTERVAL_MAX = 45;
    public const string PROP_REGION = "dispenser_family";

    [EntityPropertyRegistry(PROP_REGION)]
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_SHOOT_TIMER = new("ShootTimer");

    protected readonly Detector detector;
    private readonly ShootingLoop loop;

    protected DispenserFamily(string nsp, string name) : base(nsp, name)
    {
        // Runs before the body of a subclass constructor, so an override of GetDetector must not
        // use what is set there.
        detector = GetDetector();
        loop = new ShootingLoop(detector, OnShootTick, GetTimerTime);
    }

    public void InitShootTimer(Entity entity) => SetShootTimer(entity, new FrameTimer(GetTimerTime(entity)));

    public void ShootTick(Entity entity) => loop.Tick(entity, GetShootTimer(entity));

    /// <summary>The time has come, and somebody is there.</summary>
    public virtual void OnShootTick(Entity entity) => Shoot(entity);

    /// <summary>
    /// RapidEvocation calls this directly, without the detector, and doubles the velocity of what
    /// it returns. An override should therefore return its projectile, or null if there was none.
    /// </summary>
    public virtual Entity? Shoot(Entity entity)
    {
        entity.TriggerAnimation("Shoot");
        return entity.ShootProjectile();
    }

    /// <summary>
    /// Used for the first wait and handed to the loop for later ones, so one override changes both.
    /// </summary>
    protected virtual int GetTimerTime(Entity entity) =>
        ShootingLoop.GetInterval(entity, ATTACK_INTERVAL_MIN, ATTACK_INTERVAL_MAX);

    protected virtual Detector GetDetector() => new DispenserDetector { ignoreHighEnemy = true };

    public static FrameTimer? GetShootTimer(Entity entity) => entity.GetBehaviourField(PROP_SHOOT_TIMER);
    public static void SetShootTimer(Entity entity, FrameTimer? timer) => entity.SetBehaviourField(PROP_SHOOT_TIMER, timer);
}
