namespace Lumo.Vanilla.GameContent.Armors;

/// <summary>Breaks once its bearer is half dead.</summary>
[AutoArmorBehaviourDefinition(VanillaArmorBehaviourNames.destroyAfterHalfHP)]
public class DestroyAfterHalfHP : ArmorBehaviourDefinition
{
    private static readonly DamageEffectList destroyEffects = new(VanillaDamageEffects.SELF_DAMAGE);

    public DestroyAfterHalfHP(string nsp, string name) : base(nsp, name) =>
        AddTrigger(VanillaLevelCallbacks.POST_ENTITY_TAKE_DAMAGE, PostTakeDamage);

    private void PostTakeDamage(VanillaLevelCallbacks.PostTakeDamageParams param, CallbackResult result)
    {
        var entity = param.output.Entity;
        if (entity.Health > entity.GetMaxHealth() * 0.5f || entity.GetMainArmor() is not { } armor || !armor.Definition.HasBehaviour(this))
            return;
        armor.Destroy(new ArmorDestroyInfo(entity, armor, armor.Slot, destroyEffects, param.output.BodyResult?.Source, null));
    }
}
