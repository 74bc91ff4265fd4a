/*
 * The beam attack of the aimer mode, called from UpdateAI. It works in pulses and not every tick,
 * and scales the damage of each pulse to make up for that.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter5;

public partial class Transfenser
{
    private const int LASER_INTERVAL = 3;
    /// <summary>
    /// One tick longer than LASER_INTERVAL, so the glow from one pulse lasts until the next renews
    /// it.
    /// </summary>
    private const int GLOW_TIME = 4;
    private const float DAMAGE_PER_SECOND = 0.25f;

    private static readonly DamageEffectList laserEffects = new(VanillaDamageEffects.LIGHT, VanillaDamageEffects.MUTE);
    private static readonly Detector laserDetector = new TransfenserLaserDetector(LASER_SHOOT_OFFSET, LASER_LENGTH) { canDetectInvisible = true };

    private static void AimerUpdate(Entity entity)
    {
        if (!entity.IsTimeInterval(LASER_INTERVAL))
            return;
        using var lease = ListPool<Entity>.Rent(out var laserTargetBuffer);
        laserDetector.DetectEntities(entity, laserTargetBuffer);
        var source = new EntitySourceReference(entity);
        // Damage for one pulse. With 20 damage at 30 ticks per second it is 20 * 3 * 0.25 / 30 =
        // 0.5, and ten pulses a second make 5, a quarter of the entity's damage.
        var damage = entity.GetDamage() * LASER_INTERVAL * DAMAGE_PER_SECOND / entity.Level.TPS;
        foreach (var target in laserTargetBuffer)
        {
            target.InflictGlowing(GLOW_TIME, source);
            target.TakeDamage(damage, laserEffects, entity);
        }
    }
}
