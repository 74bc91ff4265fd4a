/*
 * Deals its damage once, in Init, to the entities the detector finds at that moment; no later tick
 * strikes again.
 */
namespace Lumo.Vanilla.GameContent.Effects;

[AutoEntityBehaviourDefinition(VanillaEffectNames.amethystPylonLaser)]
public class AmethystPylonLaser(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    private static readonly Detector detector = new CollisionDetector(true);

    public override void Init(Entity entity)
    {
        base.Init(entity);
        entity.PlaySound(VanillaSoundID.lightbeam);
        using var lease = ListPool<Entity>.Rent(out var detected);
        detector.DetectEntities(entity, detected);
        // Missing effects become an empty list, and one list serves all targets.
        var effects = new DamageEffectList(entity.GetDamageEffects() ?? []);
        foreach (var target in detected)
            target.TakeDamage(entity.GetDamage(), effects, entity);
    }
}
