/*
 * Burns those around whatever a fireball hits, through the shared splash helper, and leaves a
 * flame effect at the point of impact.
 */
namespace Lumo.Vanilla.GameContent.Projectiles;

[AutoEntityBehaviourDefinition(VanillaProjectileNames.fireball)]
public class Fireball : EntityBehaviourDefinition
{
    private static readonly DamageEffectList splashEffects = new(VanillaDamageEffects.FIRE, VanillaDamageEffects.MUTE);

    public Fireball(string nsp, string name) : base(nsp, name) => AddTrigger(VanillaLevelCallbacks.POST_PROJECTILE_HIT, PostProjectileHit);

    private void PostProjectileHit(VanillaLevelCallbacks.PostProjectileHitParams param, CallbackResult result)
    {
        var fireball = param.hit.Projectile;
        // Without damage, or when the damage blocks fire, there is neither splash nor flame.
        if (!fireball.HasBehaviour(this) || param.damage is null || param.damage.WillDamageBlockFire())
            return;
        FireSplash.Splash(param.hit, splashEffects);
        fireball.Spawn(VanillaEffectID.fireburn, fireball.Position);
    }
}
