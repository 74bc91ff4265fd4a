namespace Lumo.Vanilla.GameContent.Armors;

/// <summary>A shield that drops when its bearer dies.</summary>
public abstract class FallingShield : ArmorBehaviourDefinition
{
    protected FallingShield(string nsp, string name) : base(nsp, name) => AddTrigger(LevelCallbacks.POST_ENTITY_DEATH, PostEntityDeath);

    private void PostEntityDeath(LevelCallbacks.EntityDeathParams param, CallbackResult result)
    {
        var shield = param.entity.GetArmorAtSlot(LogicArmorSlots.shield);
        if (shield?.Definition.HasBehaviour(this) == true && !param.entity.WillRemoveOnDeath(param.deathInfo))
            shield.Destroy();
    }
}
