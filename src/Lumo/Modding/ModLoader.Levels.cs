/*
 * Gives a mod its grid layers, grid errors and difficulties and completes its grids and areas.
 * Layers, errors and difficulties are built from metas and added as new definitions. Grids and
 * areas must already be in the mod: grids are walked and each seeks its meta, while areas are
 * looked up from the metas. What has no counterpart is passed over and keeps its values.
 */
namespace Lumo.Modding;

// Where and how hard levels are.
public sealed partial class ModLoader
{
    private void LoadGridLayerMetas(Mod mod)
    {
        foreach (var meta in res.GetModGridLayerMetas(mod.Namespace))
            mod.AddDefinition(new GridLayerDefinition(mod.Namespace, meta.ID, meta.AlmanacTag) { HPBarColor = meta.HPBarColor, HPBarIcon = meta.HPBarIcon });
    }

    private void LoadGridErrorMetas(Mod mod)
    {
        // The type GRID_ERROR sets these apart from the blueprint errors, which use the same
        // class.
        foreach (var meta in res.GetModGridErrorMetas(mod.Namespace))
            mod.AddDefinition(new ErrorMessageDefinition(mod.Namespace, meta.ID, LogicDefinitionTypes.GRID_ERROR, meta.Message));
    }

    private void LoadGridProperties(Mod mod)
    {
        // Starts from the mod's definitions, so a meta for a grid that the mod doesn't define has
        // no effect.
        foreach (var grid in mod.GetAllGridDefinitions())
        {
            // Unlike a missing buff meta, this isn't logged.
            if (res.GetGridMeta(grid.GetID()) is not { } meta)
                continue;
            grid.SetOverlaySprite(meta.OverlaySprite);
            grid.SetSlope(meta.Slope);
        }
    }

    private void LoadDifficultyMetas(Mod mod)
    {
        foreach (var meta in res.GetModDifficultyMetas(mod.Namespace))
        {
            // Built from its meta alone, so a new meta makes a new difficulty without a class of
            // its own.
            var difficulty = new DifficultyDefinition(mod.Namespace, meta.ID);
            difficulty.SetProperty(LogicDifficultyProps.NAME, meta.Name);
            difficulty.SetProperty(LogicDifficultyProps.VALUE, meta.Value);
            difficulty.SetProperty(LogicDifficultyProps.BUFF_ID, meta.BuffID);
            difficulty.SetProperty(LogicDifficultyProps.I_ZOMBIE_BUFF_ID, meta.IZombieBuffID);
            difficulty.SetProperty(LogicDifficultyProps.CLEAR_MONEY, meta.ClearMoney);
            difficulty.SetProperty(LogicDifficultyProps.RERUN_CLEAR_MONEY, meta.RerunClearMoney);
            difficulty.SetProperty(LogicDifficultyProps.CART_CONVERT_MONEY, meta.CartConvertMoney);
            difficulty.SetProperty(LogicDifficultyProps.PUZZLE_MONEY, meta.PuzzleMoney);
            difficulty.SetProperty(LogicDifficultyProps.MAP_BUTTON_BORDER_BACK, meta.MapButtonBorderBack);
            difficulty.SetProperty(LogicDifficultyProps.MAP_BUTTON_BORDER_BOTTOM, meta.MapButtonBorderBottom);
            difficulty.SetProperty(LogicDifficultyProps.MAP_BUTTON_BORDER_OVERLAY, meta.MapButtonBorderOverlay);
            difficulty.SetProperty(LogicDifficultyProps.ARCADE_ICON, meta.ArcadeIcon);
            mod.AddDefinition(difficulty);
        }
    }

    private void LoadAreaProperties(Mod mod)
    {
        foreach (var meta in res.GetModAreaMetas(mod.Namespace))
        {
            // Area metas complete areas but don't create them. The ID is joined with the mod's
            // namespace, so a meta can't reach an area under another one.
            if (mod.GetAreaDefinition(new NamespaceID(mod.Namespace, meta.ID)) is not { } area)
                continue;
            area.SetProperty(LogicAreaProps.MODEL_ID, meta.ModelID);
            // The key comes from the stage properties, so an area's music has to be read with
            // LogicStageProps.MUSIC_ID.
            area.SetProperty(LogicStageProps.MUSIC_ID, meta.MusicID);
            area.SetProperty(EngineAreaProps.CART_REFERENCE, meta.Cart);
            area.SetProperty(EngineAreaProps.AREA_TAGS, meta.Tags);
            area.SetProperty(LogicAreaProps.STARSHARD_ICON, meta.StarshardIcon);
            area.SetProperty(EngineAreaProps.ENEMY_SPAWN_X, meta.EnemySpawnX);
            area.SetProperty(LogicAreaProps.DOOR_Z, meta.DoorZ);
            area.SetProperty(LogicAreaProps.BACKGROUND_LIGHT, meta.BackgroundLight);
            area.SetProperty(LogicAreaProps.GLOBAL_LIGHT, meta.GlobalLight);
            area.SetProperty(EngineAreaProps.GRID_WIDTH, meta.GridWidth);
            area.SetProperty(EngineAreaProps.GRID_HEIGHT, meta.GridHeight);
            area.SetProperty(EngineAreaProps.GRID_LEFT_X, meta.GridLeftX);
            area.SetProperty(EngineAreaProps.GRID_BOTTOM_Z, meta.GridBottomZ);
            area.SetProperty(EngineAreaProps.ENTITY_LANE_Z_OFFSET, meta.EntityLaneZOffset);
            area.SetProperty(EngineAreaProps.MAX_LANE_COUNT, meta.Lanes);
            area.SetProperty(EngineAreaProps.MAX_COLUMN_COUNT, meta.Columns);
            // Hands over just the grid IDs, in the order of meta.Grids; the grids' own sprite and
            // slope come from LoadGridProperties.
            area.SetGridLayout([.. meta.Grids.Select(grid => grid.ID)]);
        }
    }
}
