/*
 * Adapts the shared explosion to cannon missiles: damage spreads from the missile's centre and
 * clears corpses, and the blast gains smoke, a screen shake and another sound. The base Explode
 * runs these overrides first, and the danger variant then shoots its ring of fire charges.
 */
namespace Lumo.Vanilla.GameContent.Projectiles;

/// <summary>A dangerous one throws a ring of fire as well.</summary>
[AutoEntityBehaviourDefinition("projectile_explode_cannon_missile")]
public class ProjectileExplodeBehaviour_CannonMissile(string nsp, string name) : ProjectileExplodeBehaviour(nsp, name)
{
    private const int FIRE_CHARGES = 36;
    private const float FIRE_CHARGE_SPEED = 10;
    /// <summary>
    /// Share of the missile's damage in each charge: a missile of 1800 gives 135.
    /// </summary>
    private const float FIRE_CHARGE_DAMAGE = 0.075f;

    private static readonly Color smokeTint = new(0.5f, 0.5f, 0.5f, 1);
    /// <summary>
    /// The base list's three effects, with two more that govern how victims die.
    /// </summary>
    private static readonly DamageEffectList missileEffects = new(
        VanillaDamageEffects.EXPLOSION, VanillaDamageEffects.DAMAGE_BODY_AFTER_ARMOR_BROKEN, VanillaDamageEffects.MUTE,
        VanillaDamageEffects.NO_DEATH_EFFECTS, VanillaDamageEffects.REMOVE_ON_DEATH);

    public override void Explode(Entity entity)
    {
        base.Explode(entity);
        if (entity.GetVariant() != CannonMissile.VARIANT_DANGER)
            return;
        for (var i = 0; i < FIRE_CHARGES; i++)
        {
            // The 36 charges leave 10 degrees apart, starting to the right.
            var direction = Vector2.Right.RotateClockwise(360f / FIRE_CHARGES * i);
            // Fetched anew for each charge. Projectile, position, velocity and damage are
            // replaced, and the rest stays as the missile supplies it.
            var param = entity.GetShootParams();
            param.projectileID = VanillaProjectileID.fireCharge;
            param.position = entity.GetCenter();
            // The ring lies flat: the second part of the direction becomes Z, and no charge starts
            // with upward speed.
            param.velocity = new Vector3(direction.X, 0, direction.Y) * FIRE_CHARGE_SPEED;
            param.damage = entity.GetDamage() * FIRE_CHARGE_DAMAGE;
            entity.ShootProjectile(param);
        }
    }

    protected override DamageOutput[] ExplodeDamage(Entity entity)
    {
        var outputs = entity.Explode(entity.GetCenter(), entity.GetRange(), entity.GetFaction(), entity.GetDamage(), missileEffects);
        // Works on the outputs of the blast, so it can only follow it.
        outputs.ClearExplosionCorpses();
        return outputs;
    }

    protected override void SpawnExplosionEffect(Entity entity, Vector3 center)
    {
        base.SpawnExplosionEffect(entity, center);
        var param = new SpawnParams();
        param.SetProperty(EngineEntityProps.TINT, smokeTint);
        param.SetProperty(EngineEntityProps.DISPLAY_SCALE, Vector3.One * 0.5f);
        // Comes on top of the base effect, and at the missile's position instead of the centre
        // passed in.
        entity.Spawn(VanillaEffectID.nukeSmoke, entity.Position, param);
        entity.Level.ShakeScreen(10, 0, 5);
    }

    protected override void PlayExplosionSound(Entity entity) => entity.PlaySound(VanillaSoundID.doom);
}
