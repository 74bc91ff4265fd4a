/*
 * Makes what a spectral arrow strikes glow, from a callback that runs after projectile hits.
 */
namespace Lumo.Vanilla.GameContent.Projectiles;

[AutoEntityBehaviourDefinition(VanillaProjectileNames.spectralArrow)]
public class SpectralArrow : EntityBehaviourDefinition
{
    private const int GLOW_TIME = 150;

    public SpectralArrow(string nsp, string name) : base(nsp, name) => AddTrigger(VanillaLevelCallbacks.POST_PROJECTILE_HIT, PostProjectileHit);

    private void PostProjectileHit(VanillaLevelCallbacks.PostProjectileHitParams param, CallbackResult result)
    {
        var arrow = param.hit.Projectile;
        // A result for either body or armor is enough, so a hit taken wholly by armor still glows;
        // with neither, nothing happens.
        if (arrow.HasBehaviour(this) && (param.damage.BodyResult is not null || param.damage.ArmorResult is not null))
            param.hit.Other.InflictGlowing(GLOW_TIME, new EntitySourceReference(arrow));
    }
}
