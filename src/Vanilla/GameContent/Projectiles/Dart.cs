/*
 * Inflicts weakness when a dart strikes an enemy whose shell is flesh.
 */
namespace Lumo.Vanilla.GameContent.Projectiles;

/// <summary>Weakens whoever has flesh.</summary>
[AutoEntityBehaviourDefinition(VanillaProjectileNames.dart)]
public class Dart : EntityBehaviourDefinition
{
    private const int WEAKNESS_TIME = 150;

    public Dart(string nsp, string name) : base(nsp, name) => AddTrigger(VanillaLevelCallbacks.POST_PROJECTILE_HIT, PostProjectileHit);

    private void PostProjectileHit(VanillaLevelCallbacks.PostProjectileHitParams param, CallbackResult result)
    {
        var (dart, other) = (param.hit.Projectile, param.hit.Other);
        // The body result must be present, so a hit that only armor took does not weaken. The dart
        // is passed on as the source of the effect.
        if (dart.HasBehaviour(this) && param.damage.BodyResult is not null && other.Type == EntityTypes.ENEMY && other.GetShellID() == VanillaShellID.flesh)
            other.InflictWeakness(WEAKNESS_TIME, new EntitySourceReference(dart));
    }
}
