/*
 * Makes the seeds that stand for entities in two ways. AddBlueprint derives one from a finished
 * entity, under an ID made from the entity's own. LoadCustomEntityBlueprints builds further ones
 * from metas, with their own ID, name, cost and variant.
 */
namespace Lumo.Modding;

// The blueprints of entities.
public sealed partial class ModLoader
{
    /// <summary>
    /// Goes before the blueprint's own path: for the path "x" the mobile icon is
    /// "mobile_blueprint/x".
    /// </summary>
    private const string MOBILE_BLUEPRINTS = "mobile_blueprint/";

    /// <summary>Every entity has a blueprint of the same name.</summary>
    private static void AddBlueprint(Mod mod, EntityDefinition entity)
    {
        // The cost and the flags are taken once, so later changes to them on the entity don't
        // reach the seed.
        var id = LogicBlueprintID.FromEntity(entity.GetID());
        mod.AddDefinition(new EntitySeed(id.SpaceName, id.Path, new EntitySeedInfo
        {
            entityID = entity.GetID(),
            cost = entity.GetCost(),
            rechargeID = entity.GetRechargeID(),
            triggerActive = entity.IsTriggerActive(),
            canInstantTrigger = entity.CanInstantTrigger(),
            upgrade = entity.IsUpgradeBlueprint(),
            canInstantEvoke = entity.CanInstantEvoke(),
            mobileIcon = new SpriteReference(new NamespaceID(id.SpaceName, MOBILE_BLUEPRINTS + id.Path)),
            model = entity.GetModelID(),
        }));
    }

    private void LoadCustomEntityBlueprints(Mod mod)
    {
        foreach (var meta in res.GetModEntityBlueprintMetas(mod.Namespace))
        {
            // Skips before either definition is added, so neither is left without the other.
            if (!NamespaceID.IsValid(meta.EntityID))
                continue;
            // Name and tooltip go into this definition, cost and behaviour into the seed after it;
            // both share one ID.
            mod.AddDefinition(new EntitySeedDefinition(mod.Namespace, meta.ID, meta.Name, meta.Tooltip));
            mod.AddDefinition(new EntitySeed(mod.Namespace, meta.ID, new EntitySeedInfo
            {
                entityID = meta.EntityID,
                cost = meta.Cost,
                rechargeID = meta.RechargeID,
                triggerActive = meta.IsTriggerActive(),
                canInstantTrigger = meta.CanInstantTrigger(),
                upgrade = meta.IsUpgradeBlueprint(),
                canInstantEvoke = meta.CanInstantEvoke(),
                variant = meta.Variant,
                icon = meta.GetIcon(),
                mobileIcon = meta.GetMobileIcon(),
                model = meta.GetModelID(),
            }));
        }
    }
}
