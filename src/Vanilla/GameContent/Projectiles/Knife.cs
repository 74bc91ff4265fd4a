/*
 * Lets the knife fly on by setting Pierce on the hit, unless a shell it struck blocks slicing.
 * UnitCollide reads that flag after the callback and kills a projectile that does not pierce.
 */
namespace Lumo.Vanilla.GameContent.Projectiles;

/// <summary>Cuts through all but the hardest shells.</summary>
[AutoEntityBehaviourDefinition(VanillaProjectileNames.knife)]
public class Knife : EntityBehaviourDefinition
{
    public Knife(string nsp, string name) : base(nsp, name) => AddTrigger(VanillaLevelCallbacks.POST_PROJECTILE_HIT, PostProjectileHit);

    private void PostProjectileHit(VanillaLevelCallbacks.PostProjectileHitParams param, CallbackResult result)
    {
        if (!param.hit.Projectile.HasBehaviour(this) || param.damage is not { } damage)
            return;
        // A result without a shell definition counts as not blocking, and one blocking shell is
        // enough to leave Pierce as it was.
        if (!damage.GetAllResults().Any(static hit => hit.ShellDefinition?.BlocksSlice() == true))
            param.hit.Pierce = true;
    }
}
