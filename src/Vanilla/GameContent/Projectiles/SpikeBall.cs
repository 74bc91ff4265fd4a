/*
 * Turns a landing spike ball into a giant spike at ground height, which hurts hostile entities
 * touching its bounds once, at the moment it appears. The ball's damage and faction pass to the
 * spike, and the ball is then removed.
 */
namespace Lumo.Vanilla.GameContent.Projectiles;

/// <summary>Raises a spike under whoever stands there.</summary>
[AutoEntityBehaviourDefinition(VanillaProjectileNames.spikeBall)]
public class SpikeBall(string nsp, string name) : LandingProjectileBehaviour(nsp, name)
{
    private static readonly DamageEffectList spikeEffects = new(VanillaDamageEffects.IGNORE_ARMOR);

    public override void PostContactGround(Entity entity, Vector3 velocity)
    {
        base.PostContactGround(entity, velocity);
        var param = new SpawnParams();
        // Handed over at spawn because the spike's own damage is read back for each target below.
        param.SetProperty(VanillaEntityProps.DAMAGE, entity.GetDamage());
        if (entity.Spawn(VanillaEffectID.giantSpike, entity.Position with { Y = entity.GetGroundY() }, param) is { } spike)
        {
            // Must precede the search, since IsEnemyAndInRange tests hostility against the spike.
            spike.SetFaction(entity.GetFaction());
            spike.PlaySound(VanillaSoundID.giantSpike);
            foreach (var target in entity.Level.FindEntities(target => IsEnemyAndInRange(spike, target)))
                target.TakeDamage(spike.GetDamage(), spikeEffects, spike);
        }
        // Runs even when no spike could be spawned.
        entity.Remove();
    }

    public static bool IsEnemyAndInRange(Entity spike, Entity target) =>
        target.IsVulnerableEntity() && Detection.CanDetect(target) && target.IsHostile(spike)
        && Geometry.IntersectsOptimized(spike.GetBounds(), target.GetBounds());
}
