/*
 * Sets how the firework dispenser shoots: every three seconds, at targets a firework can hit, with
 * the dispenser's range handed to each shot.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter4;

[AutoEntityBehaviourDefinition("contraption_shooter_firework_dispenser")]
public class ContraptionShooterBehaviour_FireworkDispenser(string nsp, string name) : ContraptionShooterBehaviour(nsp, name)
{
    public const float TIMER_SECONDS = 3;

    public override Entity? Shoot(Entity entity)
    {
        var firework = base.Shoot(entity);
        // The base may fire nothing; the null then goes on to the caller.
        firework?.SetRange(entity.GetRange());
        return firework;
    }

    protected override int GetTimerTime(Entity entity) => Ticks.FromSeconds(TIMER_SECONDS);
    protected override Detector GetDetector() => new FireworkDispenserDetector { colliderFilter = ColliderFilter };

    /// <summary>
    /// The projectile's own test decides what is worth a shot.
    /// </summary>
    private static bool ColliderFilter(DetectionParams param, IEntityCollider collider) => ProjectileExplodeBehaviour_Firework.CanHitCollider(collider);
}
