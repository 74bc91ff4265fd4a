/*
 * Answers projectile hits for the soulfire ball: the constructor registers one callback, which
 * plays the effects and then splashes damage around the hit. Whether a ball is a blast is stored
 * on the entity, not in this class, so one definition serves both kinds. SetBlast must be called
 * before the ball hits to count.
 */
namespace Lumo.Vanilla.GameContent.Projectiles;

/// <summary>The fire of an evoked soul furnace is a blast, which no shell keeps out.</summary>
[AutoEntityBehaviourDefinition(VanillaProjectileNames.soulfireBall)]
public class SoulfireBall : EntityBehaviourDefinition
{
    public static readonly VanillaEntityPropertyMeta<bool> PROP_BLAST = new("Blast");

    private static readonly DamageEffectList splashEffects = new(
        VanillaDamageEffects.FIRE, VanillaDamageEffects.EXPLOSION, VanillaDamageEffects.MUTE);

    public SoulfireBall(string nsp, string name) : base(nsp, name) => AddTrigger(VanillaLevelCallbacks.POST_PROJECTILE_HIT, PostProjectileHit);

    private void PostProjectileHit(VanillaLevelCallbacks.PostProjectileHitParams param, CallbackResult result)
    {
        var ball = param.hit.Projectile;
        // The callback also sees hits by other projectiles, so they are filtered out here, as are
        // hits without damage.
        if (!ball.HasBehaviour(this) || param.damage is null)
            return;
        var blast = IsBlast(ball);
        // Blocked fire stops a plain ball before any effect or splash; a blast skips this test.
        if (!blast && param.damage.WillDamageBlockFire())
            return;
        if (blast)
        {
            ball.PlaySound(VanillaSoundID.darkSkiesImpact);
            ball.Level.ShakeScreen(3, 3, 3);
        }
        ball.Spawn(blast ? VanillaEffectID.soulfireBlast : VanillaEffectID.soulfire, ball.Position);
        FireSplash.Splash(param.hit, splashEffects);
    }

    public static bool IsBlast(Entity entity) => entity.GetBehaviourField(PROP_BLAST);
    public static void SetBlast(Entity entity, bool value) => entity.SetBehaviourField(PROP_BLAST, value);
}
