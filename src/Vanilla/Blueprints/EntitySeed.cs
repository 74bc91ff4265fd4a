namespace Lumo.Vanilla.Blueprints;

/// <summary>The blueprint of an entity.</summary>
public class EntitySeed : SeedDefinition
{
    public EntitySeed(string nsp, string name, EntitySeedInfo info) : base(nsp, name)
    {
        SetProperty(LogicSeedProps.SEED_TYPE, SeedTypes.ENTITY);
        SetProperty(LogicSeedProps.SEED_ENTITY_ID, info.entityID);
        SetProperty(EngineSeedProps.COST, info.cost);
        SetProperty(EngineSeedProps.RECHARGE_ID, info.rechargeID);
        SetProperty(LogicSeedProps.TRIGGER_ACTIVE, info.triggerActive);
        SetProperty(LogicSeedProps.CAN_INSTANT_EVOKE, info.canInstantEvoke);
        SetProperty(LogicSeedProps.CAN_INSTANT_TRIGGER, info.canInstantTrigger);
        SetProperty(LogicSeedProps.VARIANT, info.variant);
        SetProperty(LogicSeedProps.ICON, info.icon);
        SetProperty(LogicSeedProps.MOBILE_ICON, info.mobileIcon);
        SetProperty(LogicSeedProps.MODEL_ID, info.model);
        SetProperty(LogicSeedProps.UPGRADE_BLUEPRINT, info.upgrade);
        if (info.upgrade)
            AddAura(new UpgradeEndlessCostAura());
    }

    /// <summary>In endless stages each copy on the lawn makes the next upgrade dearer.</summary>
    public class UpgradeEndlessCostAura() : AuraEffectDefinition(VanillaBuffID.SeedPack.upgradeEndlessCost)
    {
        public const float ADDITION = 50;

        public override void GetAuraTargets(AuraEffect auraEffect, List<IBuffTarget> results)
        {
            if (auraEffect.Source is SeedPack pack && pack.Level.IsEndless() && pack.Definition.IsUpgradeBlueprint())
                results.Add(pack);
        }

        public override void UpdateTargetBuff(AuraEffect effect, IBuffTarget target, Buff buff)
        {
            base.UpdateTargetBuff(effect, target, buff);
            if (target is SeedPack pack && pack.Definition.GetSeedType() == SeedTypes.ENTITY && pack.Definition.GetSeedEntityID() is { } id)
                buff.SetProperty(UpgradeEndlessCostBuff.PROP_ADDITION, ADDITION * pack.Level.GetEntityCount(id));
        }
    }
}
