/*
 * Adds a mod's blueprint errors, option blueprints and artifact data from its metas. Errors are
 * built whole from their metas. Options and artifacts must already be defined in the mod, because
 * here they are looked up by namespace and ID and then given their values.
 */
namespace Lumo.Modding;

// Blueprints beside those that every entity has, and what else the player holds.
public sealed partial class ModLoader
{
    private void LoadBlueprintErrorMetas(Mod mod)
    {
        foreach (var meta in res.GetModBlueprintErrorMetas(mod.Namespace))
            mod.AddDefinition(new ErrorMessageDefinition(mod.Namespace, meta.ID, LogicDefinitionTypes.SEED_ERROR, meta.Message));
    }

    private void LoadSeedOptionProperties(Mod mod)
    {
        foreach (var meta in res.GetModBlueprintOptionMetas(mod.Namespace))
        {
            // A meta without a definition in the mod is passed over, and no seed is made for it.
            if (mod.GetSeedOptionDefinition(new NamespaceID(mod.Namespace, meta.ID)) is not { } option)
                continue;
            option.SetProperty(LogicSeedOptionProps.COST, meta.Cost);
            option.SetProperty(LogicSeedOptionProps.NAME, meta.Name);
            option.SetProperty(LogicSeedOptionProps.TOOLTIP, meta.Tooltip);
            option.SetProperty(LogicSeedOptionProps.ICON, meta.GetIcon());
            option.SetProperty(LogicSeedOptionProps.MOBILE_ICON, meta.GetMobileIcon());
            option.SetProperty(LogicSeedOptionProps.MODEL_ID, meta.GetModelID());

            // Built only after the properties are set, because cost, icons and model are read back
            // from the option.
            var seed = new OptionSeed(mod.Namespace, option.Name, option.GetCost());
            seed.SetIcon(option.GetIcon());
            seed.SetMobileIcon(option.GetMobileIcon());
            seed.SetModelID(option.GetModelID());
            mod.AddDefinition(seed);
        }
    }

    private void LoadArtifactProperties(Mod mod)
    {
        foreach (var meta in res.GetModArtifactMetas(mod.Namespace))
        {
            // Metas fill artifacts that exist; they don't create one.
            if (mod.GetArtifactDefinition(new NamespaceID(mod.Namespace, meta.ID)) is not { } artifact)
                continue;
            artifact.SetArtifactName(meta.Name);
            artifact.SetArtifactTooltip(meta.Tooltip);
            artifact.SetUnlockConditions(meta.UnlockConditions);
            artifact.SetSpriteReference(meta.Sprite);
        }
    }
}
