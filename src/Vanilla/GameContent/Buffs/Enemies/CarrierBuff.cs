namespace Lumo.Vanilla.GameContent.Buffs.Enemies;

/// <summary>Carries something that the player gets once it is beaten.</summary>
public abstract class CarrierBuff : BuffDefinition
{
    protected CarrierBuff(string nsp, string name) : base(nsp, name) =>
        AddTrigger(VanillaLevelCallbacks.ENEMY_DROP_REWARDS, DropRewards);

    private void DropRewards(EntityCallbackParams param, CallbackResult result)
    {
        if (!param.entity.HasBuff(this))
            return;
        foreach (var buff in param.entity.GetBuffs(this))
        {
            Drop(param.entity);
            buff.Remove();
        }
    }

    protected abstract void Drop(Entity enemy);
}
