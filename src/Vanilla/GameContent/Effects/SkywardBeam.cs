/*
 * Strikes once, in Init, at the hostile vulnerable colliders in a box of its own size, so faction,
 * damage and scale must be set beforehand.
 */
namespace Lumo.Vanilla.GameContent.Effects;

[AutoEntityBehaviourDefinition(VanillaEffectNames.skywardBeam)]
public class SkywardBeam(string nsp, string name) : EffectBehaviour(nsp, name)
{
    private static readonly DamageEffectList lightEffects = new(VanillaDamageEffects.LIGHT);

    public override void Init(Entity entity)
    {
        base.Init(entity);
        entity.CollisionMaskHostile |= EntityCollisionHelper.MASK_VULNERABLE;
        using var lease = ListPool<IEntityCollider>.Rent(out var detected);
        var param = OverlapParams.Hostile(entity.GetFaction(), EntityCollisionHelper.MASK_VULNERABLE);
        entity.Level.OverlapBoxNonAlloc(entity.GetCenter(), entity.GetScaledSize(), param, detected);
        // Damage goes out per collider, so an entity with several in the box is hit several times.
        foreach (var collider in detected)
            collider.TakeDamage(entity.GetDamage(), lightEffects, entity);
        entity.PlaySound(VanillaSoundID.lightbeam);
    }
}
