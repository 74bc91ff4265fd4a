namespace Lumo.Vanilla.GameContent.Effects;

[AutoEntityBehaviourDefinition(VanillaEffectNames.skywardBeam)]
public class SkywardBeam(string nsp, string name) : EffectBehaviour(nsp, name)
{
    private static readonly DamageEffectList lightEffects = new(VanillaDamageEffects.LIGHT);
    private readonly List<IEntityCollider> detected = [];

    public override void Init(Entity entity)
    {
        base.Init(entity);
        entity.CollisionMaskHostile |= EntityCollisionHelper.MASK_VULNERABLE;
        detected.Clear();
        var param = OverlapParams.Hostile(entity.GetFaction(), EntityCollisionHelper.MASK_VULNERABLE);
        entity.Level.OverlapBoxNonAlloc(entity.GetCenter(), entity.GetScaledSize(), param, detected);
        foreach (var collider in detected.ToArray())
            collider.TakeDamage(entity.GetDamage(), lightEffects, entity);
        entity.PlaySound(VanillaSoundID.lightbeam);
    }
}
