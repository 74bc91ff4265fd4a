namespace Lumo.Logic.Callbacks;

/// <summary>The events of a level beyond those of the battle engine.</summary>
public static partial class LogicLevelCallbacks
{
    public static readonly CallbackType<LevelCallbackParams> POST_LEVEL_STOP = new();
    public static readonly CallbackType<LevelCallbackParams> PRE_BATTLE = new();
    /// <summary>True advises against a blueprint. Filtered by the blueprint.</summary>
    public static readonly CallbackType<GetBlueprintNotRecommondedParams> GET_BLUEPRINT_NOT_RECOMMONDED = new();
    /// <summary>Add warnings about the chosen blueprints to the list.</summary>
    public static readonly CallbackType<GetBlueprintWarningsParams> GET_BLUEPRINT_WARNINGS = new();
    public static readonly CallbackType<PostBlueprintSelectionParams> POST_BLUEPRINT_SELECTION = new();
    public static readonly CallbackType<PostUseEntityBlueprintParams> POST_USE_ENTITY_BLUEPRINT = new();
    /// <summary>False forbids the placement. Filtered by the entity's identifier.</summary>
    public static readonly CallbackType<PlaceEntityParams> PRE_PLACE_ENTITY = new();
    /// <summary>Filtered by the entity's identifier.</summary>
    public static readonly CallbackType<PostPlaceEntityParams> POST_PLACE_ENTITY = new();
    /// <summary>The result is the budget of the wave.</summary>
    public static readonly CallbackType<WaveEnemySpawnParams> PRE_WAVE_ENEMY_SPAWN = new();
    /// <summary>The result holds what is left of the budget; nobody reads it back.</summary>
    public static readonly CallbackType<WaveEnemySpawnParams> POST_WAVE_ENEMY_SPAWN = new();
    public static readonly CallbackType<LevelCallbackParams> POST_HUGE_WAVE_APPROACH = new();
    public static readonly CallbackType<LevelCallbackParams> POST_FINAL_WAVE = new();
    /// <summary>Change the terms of the wave's budget.</summary>
    public static readonly CallbackType<CalculateSpawnPointParams> CALCULATE_SPAWN_POINTS = new();
    /// <summary>Filtered by the entity's type.</summary>
    public static readonly CallbackType<LevelCallbacks.EntityDeathParams> ENTITY_DEATH_EFFECTS = new();
    /// <summary>Filtered by the held item's definition.</summary>
    public static readonly CallbackType<PostHeldItemEventParams> POST_HELD_ITEM_EVENT = new();
    public static readonly CallbackType<LevelCallbackParams> POST_PAUSE = new();
    public static readonly CallbackType<LevelCallbackParams> POST_RESUME = new();
}
