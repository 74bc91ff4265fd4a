/*
 * Everything happens on touching the ground: the parent hellfire is cursed and relit if it can be,
 * then the blast, visuals and sound follow, and the meteor removes itself.
 */
namespace Lumo.Vanilla.GameContent.Effects;

/// <summary>Lands on the hellfire that called it, and curses its flame.</summary>
[AutoEntityBehaviourDefinition(VanillaEffectNames.cursedMeteor)]
public class CursedMeteor(string nsp, string name) : EffectBehaviour(nsp, name)
{
    private static readonly DamageEffectList blastEffects = new(
        VanillaDamageEffects.MUTE, VanillaDamageEffects.DAMAGE_BODY_AFTER_ARMOR_BROKEN, VanillaDamageEffects.EXPLOSION);

    public override void PostContactGround(Entity entity, Vector3 velocity)
    {
        base.PostContactGround(entity, velocity);
        // The parent may have died during the fall or be something else; then the curse is
        // skipped, but the meteor still explodes.
        if (entity.Parent is { } hellfire && hellfire.ExistsAndAlive() && hellfire.IsEntityOf(VanillaContraptionID.hellfire))
        {
            Hellfire.Curse(hellfire);
            Hellfire.SetExtinguished(hellfire, false);
        }
        var (center, range) = (entity.GetCenter(), entity.GetRange());
        entity.Explode(center, range, entity.GetFaction(), entity.GetDamage(), blastEffects);
        // This only draws the blast; the damage was dealt by Explode above.
        Explosion.Spawn(entity, center, range);
        entity.Spawn(VanillaEffectID.cursedFireParticles, center);
        entity.PlaySound(VanillaSoundID.meteorLand);
        entity.Level.ShakeScreen(10, 0, 15);
        entity.Remove();
    }
}
