namespace Lumo.Logic.Entities;

/// <summary>What the framework knows of every entity.</summary>
[PropertyRegistryRegion("entity")]
public static class LogicEntityProps
{
    /// <summary>The shape definition that places and scales armors on this kind.</summary>
    public static readonly PropertyMeta<NamespaceID> SHAPE = new("shape");
    /// <summary>Message identifier of the kind's display name.</summary>
    public static readonly PropertyMeta<string> NAME = new("name");
    /// <summary>Message identifier of its tooltip.</summary>
    public static readonly PropertyMeta<string> TOOLTIP = new("tooltip");
    /// <summary>Message identifier shown in the game-over dialog when this kind ends the game.</summary>
    public static readonly PropertyMeta<string> DEATH_MESSAGE = new("death_message");
    /// <summary>The conditions under which the kind counts as unlocked, evaluated against the save.</summary>
    public static readonly PropertyMeta<IConditionList> UNLOCK = new("unlock");
    /// <summary>Where a collected pickup flies: <see cref="PickupDestination"/>.</summary>
    public static readonly PropertyMeta<int> PICKUP_DESTINATION = new("pickup_destination");
    /// <summary>The content's variant number of this entity.</summary>
    public static readonly PropertyMeta<int> VARIANT = new("variant");
    /// <summary>Energy cost of the kind's blueprint.</summary>
    public static readonly PropertyMeta<int> COST = new("cost");
    /// <summary>Recharge definition of the kind's blueprint.</summary>
    public static readonly PropertyMeta<NamespaceID> RECHARGE_ID = new("rechargeId");
    /// <summary>The entity ticks before the level has started.</summary>
    public static readonly PropertyMeta<bool> UPDATE_BEFORE_GAME = new("updateBeforeGame");
    /// <summary>The entity ticks while the level is paused.</summary>
    public static readonly PropertyMeta<bool> UPDATE_IN_PAUSE = new("updateInPause");
    /// <summary>The entity ticks after game over.</summary>
    public static readonly PropertyMeta<bool> UPDATE_AFTER_GAME_OVER = new("updateAfterGameOver");
    /// <summary>Sound of a hit on the entity.</summary>
    public static readonly PropertyMeta<NamespaceID> HIT_SOUND = new("hitSound");
    /// <summary>Sound when the kind is placed.</summary>
    public static readonly PropertyMeta<NamespaceID> PLACE_SOUND = new("placeSound");
    /// <summary>Sound of its death (<see cref="LogicEntityExt.PlayDeathSound"/>).</summary>
    public static readonly PropertyMeta<NamespaceID> DEATH_SOUND = new("deathSound");
    /// <summary>Hue (degrees), saturation and value (percent) offsets of the entity's model.</summary>
    public static readonly PropertyMeta<Vector3> HSV_OFFSET = new("hsv_offset");
    /// <summary>Draw the model in grey.</summary>
    public static readonly PropertyMeta<bool> GRAYSCALE = new("grayscale");
    /// <summary>Draw the model with depth testing.</summary>
    public static readonly PropertyMeta<bool> DEPTH_TEST = new("depth_test");
    /// <summary>Offset added to the position at which a spawned enemy or a placed entity starts.</summary>
    public static readonly PropertyMeta<Vector3> STARTING_POSITION_OFFSET = new("starting_position_offset");
    /// <summary>The entity lights its surroundings.</summary>
    public static readonly PropertyMeta<bool> IS_LIGHT_SOURCE = new("isLightSource");
    /// <summary>Entity types (bit type − 1) whose light sources light this entity.</summary>
    public static readonly PropertyMeta<int> LIT_MASK = new("lit_mask");
    /// <summary>Colour of its light.</summary>
    public static readonly PropertyMeta<Color> LIGHT_COLOR = new("lightColor");
    /// <summary>Size of its light.</summary>
    public static readonly PropertyMeta<Vector3> LIGHT_RANGE = new("lightRange");
    /// <summary>Hide the entity's shadow.</summary>
    public static readonly PropertyMeta<bool> SHADOW_HIDDEN = new("shadowHidden");
    /// <summary>Shadow opacity.</summary>
    public static readonly PropertyMeta<float> SHADOW_ALPHA = new("shadowAlpha");
    /// <summary>Shadow scale.</summary>
    public static readonly PropertyMeta<Vector3> SHADOW_SCALE = new("shadowScale");
    /// <summary>Shadow offset.</summary>
    public static readonly PropertyMeta<Vector3> SHADOW_OFFSET = new("shadowOffset");
    /// <summary>Drawing layer name of the model.</summary>
    public static readonly PropertyMeta<string> SORTING_LAYER = new("sortingLayer");
    /// <summary>Drawing order within the layer.</summary>
    public static readonly PropertyMeta<int> SORTING_ORDER = new("sortingOrder");
    /// <summary><see cref="HPBarVisibility"/>.</summary>
    public static readonly PropertyMeta<int> HP_BAR_VISIBILITY = new("hp_bar_visibility");
    /// <summary>Show the marker of the entity's height above the ground.</summary>
    public static readonly PropertyMeta<bool> SHOW_HEIGHT_INDICATOR = new("show_height_indicator");
    /// <summary>Remove the entity as soon as it dies.</summary>
    public static readonly PropertyMeta<bool> REMOVE_ON_DEATH = new("remove_on_death");
    /// <summary>Its death triggers no death effects.</summary>
    public static readonly PropertyMeta<bool> NO_DEATH_EFFECTS = new("no_death_effects");
    /// <summary>The base content's rule that neutralises an enemy when it dies skips this entity.</summary>
    public static readonly PropertyMeta<bool> NO_NEUTRALIZE_ON_DEATH = new("no_neutralize_on_death");
    /// <summary>Speed factor of the model's animations.</summary>
    public static readonly PropertyMeta<float> ANIMATION_SPEED = new("animation_speed", 1f);
    /// <summary>The player's pickaxe tools may remove (kill) it.</summary>
    public static readonly PropertyMeta<bool> KILL_BY_PICKAXE = new("kill_by_pickaxe");
    /// <summary>Further cells the kind takes, as (column, lane) offsets from its own cell.</summary>
    public static readonly PropertyMeta<Vector2Int[]> EXTRA_GRIDS = new("extra_grids");
    /// <summary>Grid layers the entity occupies in the cells it takes.</summary>
    public static readonly PropertyMeta<NamespaceID[]> GRID_LAYERS = new("gridLayers");
    /// <summary>Leave the kind out of the statistics page.</summary>
    public static readonly PropertyMeta<bool> HIDE_IN_STATS = new("hide_in_stats");

    public static NamespaceID? GetShapeID(this EntityDefinition definition) => definition.GetProperty(SHAPE);
    public static NamespaceID? GetShapeID(this Entity entity, bool ignoreBuffs = false) => entity.GetProperty(SHAPE, ignoreBuffs);
    public static void SetShapeID(this Entity entity, NamespaceID? value) => entity.SetProperty(SHAPE, value);

    public static string? GetEntityName(this EntityDefinition definition) => definition.GetProperty(NAME);
    public static void SetEntityName(this EntityDefinition definition, string? value) => definition.SetProperty(NAME, value);

    public static string? GetEntityTooltip(this EntityDefinition definition) => definition.GetProperty(TOOLTIP);
    public static void SetEntityTooltip(this EntityDefinition definition, string? value) => definition.SetProperty(TOOLTIP, value);

    public static string? GetDeathMessage(this EntityDefinition definition) => definition.GetProperty(DEATH_MESSAGE);
    public static void SetDeathMessage(this EntityDefinition definition, string? value) => definition.SetProperty(DEATH_MESSAGE, value);

    public static IConditionList? GetEntityUnlock(this EntityDefinition definition) => definition.GetProperty(UNLOCK);

    public static int GetPickupDestination(this EntityDefinition definition) => definition.GetProperty(PICKUP_DESTINATION);
    public static int GetPickupDestination(this Entity entity) => entity.GetProperty(PICKUP_DESTINATION);

    public static int GetVariant(this Entity entity) => entity.GetProperty(VARIANT);
    public static void SetVariant(this Entity entity, int value) => entity.SetProperty(VARIANT, value);

    public static int GetCost(this Entity entity) => entity.GetProperty(COST);
    public static int GetCost(this EntityDefinition definition) => definition.GetProperty(COST);

    public static NamespaceID? GetRechargeID(this Entity entity) => entity.GetProperty(RECHARGE_ID);
    public static NamespaceID? GetRechargeID(this EntityDefinition definition) => definition.GetProperty(RECHARGE_ID);

    public static bool CanUpdateBeforeGameStart(this Entity entity) => entity.GetProperty(UPDATE_BEFORE_GAME);
    public static void SetCanUpdateBeforeGameStart(this Entity entity, bool value) => entity.SetProperty(UPDATE_BEFORE_GAME, value);

    public static bool CanUpdateInPause(this Entity entity) => entity.GetProperty(UPDATE_IN_PAUSE);

    public static bool CanUpdateAfterGameOver(this Entity entity) => entity.GetProperty(UPDATE_AFTER_GAME_OVER);

    public static NamespaceID? GetHitSound(this Entity entity) => entity.GetProperty(HIT_SOUND);

    public static NamespaceID? GetPlaceSound(this EntityDefinition definition) => definition.GetProperty(PLACE_SOUND);
    public static NamespaceID? GetPlaceSound(this Entity entity) => entity.GetProperty(PLACE_SOUND);

    public static NamespaceID? GetDeathSound(this Entity entity) => entity.GetProperty(DEATH_SOUND);

    public static Vector3 GetHSVOffset(this Entity entity) => entity.GetProperty(HSV_OFFSET);
    public static void SetHSVOffset(this Entity entity, Vector3 value) => entity.SetProperty(HSV_OFFSET, value);

    public static bool IsGrayscale(this Entity entity) => entity.GetProperty(GRAYSCALE);
    public static void SetGrayscale(this Entity entity, bool value) => entity.SetProperty(GRAYSCALE, value);

    public static bool IsDepthTest(this Entity entity) => entity.GetProperty(DEPTH_TEST);
    public static void SetDepthTtest(this Entity entity, bool value) => entity.SetProperty(DEPTH_TEST, value);

    public static Vector3 GetStartingPositionOffset(this EntityDefinition definition) => definition.GetProperty(STARTING_POSITION_OFFSET);

    public static bool IsLightSource(this EntityDefinition definition) => definition.GetProperty(IS_LIGHT_SOURCE);
    public static bool IsLightSource(this Entity entity) => entity.GetProperty(IS_LIGHT_SOURCE);
    public static void SetLightSource(this Entity entity, bool value) => entity.SetProperty(IS_LIGHT_SOURCE, value);

    public static int GetLitMask(this Entity entity) => entity.GetProperty(LIT_MASK);

    public static Color GetLightColor(this Entity entity) => entity.GetProperty(LIGHT_COLOR);
    public static void SetLightColor(this Entity entity, Color value) => entity.SetProperty(LIGHT_COLOR, value);

    public static Vector3 GetLightRange(this Entity entity) => entity.GetProperty(LIGHT_RANGE);
    public static void SetLightRange(this Entity entity, Vector3 value) => entity.SetProperty(LIGHT_RANGE, value);

    public static bool IsShadowHidden(this Entity entity) => entity.GetProperty(SHADOW_HIDDEN);
    public static void SetShadowHidden(this Entity entity, bool value) => entity.SetProperty(SHADOW_HIDDEN, value);

    public static float GetShadowAlpha(this Entity entity) => entity.GetProperty(SHADOW_ALPHA);
    public static void SetShadowAlpha(this Entity entity, float value) => entity.SetProperty(SHADOW_ALPHA, value);

    public static Vector3 GetShadowScale(this Entity entity) => entity.GetProperty(SHADOW_SCALE);
    public static void SetShadowScale(this Entity entity, Vector3 value) => entity.SetProperty(SHADOW_SCALE, value);

    public static Vector3 GetShadowOffset(this Entity entity) => entity.GetProperty(SHADOW_OFFSET);
    public static void SetShadowOffset(this Entity entity, Vector3 value) => entity.SetProperty(SHADOW_OFFSET, value);

    public static string? GetSortingLayer(this Entity entity) => entity.GetProperty(SORTING_LAYER);
    public static void SetSortingLayer(this Entity entity, string? value) => entity.SetProperty(SORTING_LAYER, value);

    public static int GetSortingOrder(this Entity entity) => entity.GetProperty(SORTING_ORDER);
    public static void SetSortingOrder(this Entity entity, int value) => entity.SetProperty(SORTING_ORDER, value);

    public static int GetHPBarVisibility(this Entity entity) => entity.GetProperty(HP_BAR_VISIBILITY);
    public static void SetHPBarVisibility(this Entity entity, int value) => entity.SetProperty(HP_BAR_VISIBILITY, value);

    public static bool ShowHeightIndicator(this Entity entity) => entity.GetProperty(SHOW_HEIGHT_INDICATOR);
    public static void SetShowHeightIndicator(this Entity entity, bool value) => entity.SetProperty(SHOW_HEIGHT_INDICATOR, value);

    public static bool IsRemoveOnDeath(this Entity entity) => entity.GetProperty(REMOVE_ON_DEATH);
    public static void SetRemoveOnDeath(this Entity entity, bool value) => entity.SetProperty(REMOVE_ON_DEATH, value);

    public static bool HasNoDeathEffects(this Entity entity) => entity.GetProperty(NO_DEATH_EFFECTS);
    public static void SetNoDeathEffects(this Entity entity, bool value) => entity.SetProperty(NO_DEATH_EFFECTS, value);

    public static bool NoNeutralizedOnDeath(this Entity entity) => entity.GetProperty(NO_NEUTRALIZE_ON_DEATH);
    public static void SetNoNeutralizedOnDeath(this Entity entity, bool value) => entity.SetProperty(NO_NEUTRALIZE_ON_DEATH, value);

    public static float GetAnimationSpeed(this Entity entity) => entity.GetProperty(ANIMATION_SPEED);
    public static void SetAnimationSpeed(this Entity entity, float value) => entity.SetProperty(ANIMATION_SPEED, value);

    public static bool CanBeKilledByPickaxe(this Entity entity) => entity.GetProperty(KILL_BY_PICKAXE);

    public static Vector2Int[]? GetExtraGrids(this EntityDefinition definition) => definition.GetProperty(EXTRA_GRIDS);
    public static Vector2Int[]? GetExtraGrids(this Entity entity) => entity.GetProperty(EXTRA_GRIDS);

    public static NamespaceID[]? GetGridLayersToTake(this EntityDefinition definition) => definition.GetProperty(GRID_LAYERS);
    public static NamespaceID[]? GetGridLayersToTake(this Entity entity) => entity.GetProperty(GRID_LAYERS);
    public static void SetGridLayersToTake(this Entity entity, NamespaceID[]? value) => entity.SetProperty(GRID_LAYERS, value);

    public static bool HideInStats(this EntityDefinition definition) => definition.GetProperty(HIDE_IN_STATS);

    public static void SetHSVOffset(this Entity entity, float h, float s, float v) => entity.SetHSVOffset(new Vector3(h, s, v));

    /// <summary>Shifts the colours so that the reference colour, red unless given, turns into the colour asked for.</summary>
    public static void SetHSVToColor(this Entity entity, Color src, Color? dst = null)
    {
        var from = (dst ?? Color.Red).ToHSV();
        var to = src.ToHSV();
        entity.SetHSVOffset((to.X - from.X) * 360, (to.Y - from.Y) * 100, (to.Z - from.Z) * 100);
    }

    public static bool ReceivesLightBy(this Entity entity, Entity lightSource) => entity.ReceivesLightBy(lightSource.Type);
    public static bool ReceivesLightBy(this Entity entity, int lightSourceType) =>
        (entity.GetLitMask() & (1 << (lightSourceType - 1))) != 0;

    /// <summary>The cells that the entity takes: its own, then the extra ones. A place off the lawn gives null.</summary>
    public static IEnumerable<LawnGrid?> GetGridsToTake(this Entity entity) =>
        entity.Definition.GetGridsToTake(entity.Level, entity.GetColumn(), entity.GetLane());

    /// <summary>The same, added to the caller's list, without those off the lawn.</summary>
    public static void GetGridsToTakeNonAlloc(this Entity entity, List<LawnGrid> results)
    {
        var (level, column, lane) = (entity.Level, entity.GetColumn(), entity.GetLane());
        if (level.GetGrid(column, lane) is { } own)
            results.Add(own);
        foreach (var offset in entity.Definition.GetExtraGrids() ?? [])
        {
            if (level.GetGrid(column + offset.X, lane + offset.Y) is { } extra)
                results.Add(extra);
        }
    }

    public static IEnumerable<LawnGrid?> GetGridsToTake(this EntityDefinition definition, LawnGrid grid) =>
        definition.GetGridsToTake(grid.Level, grid.Column, grid.Lane);

    public static IEnumerable<LawnGrid?> GetGridsToTake(this EntityDefinition definition, LevelEngine level, int column, int lane)
    {
        yield return level.GetGrid(column, lane);
        foreach (var offset in definition.GetExtraGrids() ?? [])
            yield return level.GetGrid(column + offset.X, lane + offset.Y);
    }
}
