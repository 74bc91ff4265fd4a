using Lumo.Vanilla.GameContent.Effects;

namespace Lumo.Levels.Parts;

/// <summary>Names those who pay for the game over what they paid for.</summary>
public sealed class SponsorNames : LevelControllerPart
{
    public override void AddEngineCallbacks(LevelEngine level) => AddLevelCallbacks_Sponsors(level);

    private void AddLevelCallbacks_Sponsors(LevelEngine level) =>
        level.AddTrigger(LogicLevelCallbacks.POST_USE_ENTITY_BLUEPRINT, (param, _) => EnginePostUseEntityBlueprintCallback(param.placeOutput.entity));

    private void EnginePostUseEntityBlueprintCallback(Entity? entity)
    {
        if (entity is null || !Main.OptionsManager.ShowSponsorNames())
            return;
        var id = entity.GetDefinitionID();
        if (id == VanillaContraptionID.furnace)
            ShowFurnaceSponsorName(entity);
        else if (id == VanillaContraptionID.moonlightSensor)
            ShowMoonlightSensorSponsorName(entity);
        else if (id == VanillaContraptionID.gunpowderBarrel)
            ShowGunpowderBarrelSensorSponsorName(entity);
    }

    private void ShowFurnaceSponsorName(Entity entity) => ShowSponsorName(entity, SponsorPlans.Furnace.TYPE, SponsorPlans.Furnace.FURNACE);
    private void ShowMoonlightSensorSponsorName(Entity entity) => ShowSponsorName(entity, SponsorPlans.Sensor.TYPE, SponsorPlans.Sensor.MOONLIGHT_SENSOR);
    private void ShowGunpowderBarrelSensorSponsorName(Entity entity) =>
        ShowSponsorName(entity, SponsorPlans.Furnace.TYPE, SponsorPlans.Furnace.GUNPOWDER_BARREL);

    private void ShowSponsorName(Entity entity, int rankType, int rank)
    {
        if (Main.SponsorManager.GetSponsorPlanNames(rankType, rank) is not { Length: > 0 } names)
            return;
        var param = new SpawnParams();
        param.SetProperty(FloatingText.PROP_TEXT, names.Random(Controller.RNG));
        // With a seed of the screen's own, so that a battle goes the same way with names and without.
        entity.Spawn(VanillaEffectID.floatingText, entity.GetCenter(), Controller.RNG.Next(), param);
    }
}
