/*
 * Gives fireworks an explosion that spares whoever is close to the ground, with a firework effect
 * and two sounds of its own. Explode in the base class calls the three overrides, and
 * CanHitCollider serves as the filter for the damage.
 */
namespace Lumo.Vanilla.GameContent.Projectiles;

/// <summary>Only those high up are in danger.</summary>
[AutoEntityBehaviourDefinition("projectile_explode_firework")]
public class ProjectileExplodeBehaviour_Firework(string nsp, string name) : ProjectileExplodeBehaviour(nsp, name)
{
    public const float MIN_HIT_RELATIVE_Y = 40;
    public static readonly VanillaEntityPropertyMeta<NamespaceID> PROP_BLAST_SOUND = new("blast_sound", VanillaSoundID.fireworkBlast);

    private static readonly DamageEffectList fireworkEffects = new(VanillaDamageEffects.EXPLOSION, VanillaDamageEffects.MUTE);

    /// <summary>
    /// Judges the entity's height, not that of the single collider, so all colliders of one entity
    /// share the outcome. A relative height of exactly 40 is hit.
    /// </summary>
    public static bool CanHitCollider(IEntityCollider collider) => collider.Entity.GetRelativeY() >= MIN_HIT_RELATIVE_Y;

    protected override DamageOutput[] ExplodeDamage(Entity entity) =>
        entity.Explode(entity.Position, entity.GetRange(), entity.GetFaction(), entity.GetDamage(), fireworkEffects, CanHitCollider);

    protected override void SpawnExplosionEffect(Entity entity, Vector3 center) =>
        FireworkBlast.SpawnFireworkBlast(entity, center, entity.GetRange(), entity.RNG);

    protected override void PlayExplosionSound(Entity entity)
    {
        // An entity whose blast sound is null still gets the twinkle.
        entity.PlaySoundIfNotNull(entity.GetBehaviourField(PROP_BLAST_SOUND));
        entity.PlaySound(VanillaSoundID.fireworkTwinkle);
    }
}
