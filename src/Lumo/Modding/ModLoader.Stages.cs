/*
 * Makes spawns and stages from their metas, then copies the metas' values into them.
 * LoadSpawnMetas and LoadStages add the definitions that no class provides, and have to run before
 * LoadSpawnProperties and LoadStageProperties, which look definitions up and fill in those made
 * from classes as well. A stage is filled in three steps: its scene, its waves, and last the free
 * properties of its meta.
 */
namespace Lumo.Modding;

// The stages and the enemies that their waves bring.
public sealed partial class ModLoader
{
    private void LoadSpawnMetas(Mod mod)
    {
        foreach (var meta in res.GetModSpawnMetas(mod.Namespace))
        {
            // An entity spawn with a valid entity gets a general definition with the three
            // standard behaviours. An entity spawn with an invalid entity is only warned about. A
            // spawn of another type must already have a definition under the same ID, or it is
            // warned about too.
            if (meta.Type == SpawnMeta.TYPE_ENTITY && NamespaceID.IsValid(meta.Entity))
            {
                var spawn = new LogicSpawnDefinition(mod.Namespace, meta.ID);
                spawn.SetBehaviours(new SpawnInLevelBehaviour(), new SpawnPreviewBehaviour(), new SpawnEndlessBehaviour());
                mod.AddDefinition(spawn);
            }
            else if (meta.Type == SpawnMeta.TYPE_ENTITY || mod.GetSpawnDefinition(new NamespaceID(mod.Namespace, meta.ID)) is null)
            {
                Log.LogWarning($"Could not create SpawnDefinition for spawn meta {mod.Namespace}:{meta.ID}");
            }
        }
    }

    private void LoadSpawnProperties(Mod mod)
    {
        // Goes through definitions, not metas, so spawns that come from classes get their values
        // here as well. One without a meta is left as it is.
        foreach (var spawn in mod.GetAllSpawnDefinitions())
        {
            if (res.GetSpawnMeta(spawn.GetID()) is not { } meta)
                continue;
            spawn.SetProperty(LogicSpawnProps.PREVIEW_ENTITY, meta.PreviewEntity);
            spawn.SetProperty(LogicSpawnProps.PREVIEW_VARIANT, meta.PreviewVariant);
            spawn.SetProperty(LogicSpawnProps.PREVIEW_COUNT, meta.PreviewCount);
            spawn.SetProperty(LogicSpawnProps.MIN_SPAWN_WAVE, meta.MinSpawnWave);
            spawn.SetProperty(LogicSpawnProps.SPAWN_LEVEL, meta.SpawnLevel);
            // A meta without terrain counts as neither water nor air, and further down as
            // excluding no area tags.
            spawn.SetProperty(LogicSpawnProps.SPAWN_IN_WATER, meta.Terrain?.Water ?? false);
            spawn.SetProperty(LogicSpawnProps.SPAWN_IN_AIR, meta.Terrain?.Air ?? false);
            spawn.SetProperty(LogicSpawnProps.SPAWN_ENTITY, meta.Entity);
            spawn.SetProperty(LogicSpawnProps.SPAWN_ENTITY_VARIANT, meta.EntityVariant);
            spawn.SetProperty(LogicSpawnProps.NO_ENDLESS, meta.NoEndless);
            spawn.SetProperty(LogicSpawnProps.EXCLUDED_AREA_TAGS, meta.Terrain?.ExcludedAreaTags ?? []);
            // Without a weight the four weight properties stay unset by this method. The jump ends
            // the round for this spawn, so a property that does not depend on the weight has to be
            // set above this line.
            if (meta.Weight is not { } weight)
                continue;
            spawn.SetProperty(LogicSpawnProps.WEIGHT_BASE, weight.Base);
            spawn.SetProperty(LogicSpawnProps.WEIGHT_DECAY_START, weight.DecreaseStart);
            spawn.SetProperty(LogicSpawnProps.WEIGHT_DECAY_END, weight.DecreaseEnd);
            spawn.SetProperty(LogicSpawnProps.WEIGHT_DECAY, weight.DecreasePerFlag);
        }
    }

    // A stage with a class of its own is made of that, whatever kind its document names.
    private void LoadStages(Mod mod)
    {
        foreach (var meta in res.GetModStageMetas(mod.Namespace))
        {
            if (mod.GetStageDefinition(new NamespaceID(mod.Namespace, meta.ID)) is not null)
                continue;
            // A type that is neither of these two adds nothing and logs nothing.
            // LoadStageProperties then finds no stage for that meta and skips it.
            if (meta.Type == StageTypes.TYPE_NORMAL)
                mod.AddDefinition(new ClassicStage(mod.Namespace, meta.ID));
            else if (meta.Type == StageTypes.TYPE_ENDLESS)
                mod.AddDefinition(new EndlessStage(mod.Namespace, meta.ID));
        }
    }

    private void LoadStageProperties(Mod mod)
    {
        foreach (var meta in res.GetModStageMetas(mod.Namespace))
        {
            if (mod.GetStageDefinition(new NamespaceID(mod.Namespace, meta.ID)) is not { } stage)
                continue;
            SetStageScene(stage, meta);
            SetStageWaves(stage, meta);
            // Comes after the fixed values, so a free property that names one of those is written
            // later than it.
            SetProperties(stage, meta.Properties);
        }
    }

    private static void SetStageScene(StageDefinition stage, StageMeta meta)
    {
        stage.SetLevelName(meta.Name);
        stage.SetDayNumber(meta.DayNumber);
        stage.SetProperty(LogicStageProps.MUSIC_ID, meta.MusicID);
        stage.SetStageType(meta.Type);
        stage.SetUnlockConditions(meta.UnlockConditions);
        stage.SetModelPreset(meta.ModelPreset);
        stage.SetProperty(LogicStageProps.NO_START_TALK_MUSIC, meta.NoStartTalkMusic);
        // A model named by the meta wins. Otherwise GetPrizeModel chooses: null if there is a
        // content ID, the money chest if there is none but a trophy drops, and the map pickup in
        // the remaining case.
        stage.SetProperty(LogicStageProps.CLEAR_PICKUP_MODEL, meta.ClearPickupModel ?? GetPrizeModel(meta));
        stage.SetProperty(LogicStageProps.CLEAR_PICKUP_CONTENT_ID, meta.ClearPickupContentID);
        stage.SetProperty(LogicStageProps.DROPS_TROPHY, meta.DropsTrophy);
        stage.SetProperty(LogicStageProps.END_NOTE_ID, meta.EndNote);
        // Stored as an int, not as the enum, so whoever reads this property has to ask for an int.
        stage.SetProperty(LogicStageProps.START_CAMERA_POSITION, (int)meta.StartCameraPosition);
        stage.SetProperty(LogicStageProps.START_TRANSITION, meta.StartTransition);
        stage.SetProperty(LogicStageProps.TALKS, meta.Talks);
    }

    // A stage that gives no blueprint pays for its trophy, or else shows the way on.
    private static NamespaceID? GetPrizeModel(StageMeta meta) =>
        meta.ClearPickupContentID is not null ? null : meta.DropsTrophy ? VanillaModelID.moneyChest : VanillaModelID.mapPickup;

    private static void SetStageWaves(StageDefinition stage, StageMeta meta)
    {
        stage.SetProperty(EngineLevelProps.START_ENERGY, meta.StartEnergy);
        stage.SetNeedBlueprints(meta.NeedBlueprints);
        stage.SetProperty(LogicStageProps.CONVEYOR_POOL, meta.ConveyorPool);
        stage.SetProperty(LogicStageProps.ENEMY_POOL, meta.Spawns);
        stage.SetProperty(EngineStageProps.TOTAL_FLAGS, meta.TotalFlags);
        stage.SetProperty(EngineStageProps.FIRST_WAVE_TIME, meta.FirstWaveTime);
        // The names differ on the two sides: the meta's endless first wave time becomes the first
        // wave time of a continued stage.
        stage.SetProperty(EngineStageProps.CONTINUED_FIRST_WAVE_TIME, meta.EndlessFirstWaveTime);
        stage.SetProperty(LogicStageProps.WAVE_MAX_TIME, meta.MaxWaveTime);
        stage.SetProperty(LogicStageProps.WAVE_ADVANCE_TIME, meta.AdvanceWaveTime);
        stage.SetProperty(LogicStageProps.WAVE_ADVANCE_HEALTH_PERCENT, meta.AdvanceHealthPercent);
        stage.SetSpawnPointPower(meta.SpawnPointsPower);
        stage.SetSpawnPointMultiplier(meta.SpawnPointsMultiplier);
        stage.SetSpawnPointAddition(meta.SpawnPointsAddition);
    }
}
