namespace Lumo.Engine.Callbacks;

/// <summary>The events of a battle. Entity events are filtered by the entity's type unless noted.</summary>
public static partial class LevelCallbacks
{
    public static readonly CallbackType<EntityCallbackParams> POST_ENTITY_INIT = new();
    public static readonly CallbackType<EntityCallbackParams> POST_ENTITY_UPDATE = new();
    public static readonly CallbackType<EntityCallbackParams> POST_ENTITY_REMOVE = new();
    /// <summary>Filtered by the identifier of the entity's definition.</summary>
    public static readonly CallbackType<PostEntityContactGroundParams> POST_ENTITY_CONTACT_GROUND = new();
    /// <summary>Not filtered.</summary>
    public static readonly CallbackType<EntityCallbackParams> POST_ENTITY_LEAVE_GROUND = new();
    /// <summary>False vetoes the contact. Not filtered.</summary>
    public static readonly CallbackType<PreEntityCollisionParams> PRE_ENTITY_COLLISION = new();
    /// <summary>Not filtered.</summary>
    public static readonly CallbackType<PostEntityCollisionParams> POST_ENTITY_COLLISION = new();
    /// <summary>False cancels the death.</summary>
    public static readonly CallbackType<EntityDeathParams> PRE_ENTITY_DEATH = new();
    public static readonly CallbackType<EntityDeathParams> POST_ENTITY_DEATH = new();
    public static readonly CallbackType<EntityCallbackParams> POST_ENTITY_REVIVE = new();

    // None of the events below is filtered, but for the last two.
    public static readonly CallbackType<ArmorParams> POST_EQUIP_ARMOR = new();
    public static readonly CallbackType<PostArmorDestroyParams> POST_DESTROY_ARMOR = new();
    public static readonly CallbackType<ArmorParams> POST_REMOVE_ARMOR = new();
    public static readonly CallbackType<EntityCallbackParams> POST_ENEMY_SPAWNED = new();
    public static readonly CallbackType<LevelCallbackParams> POST_LEVEL_SETUP = new();
    public static readonly CallbackType<LevelCallbackParams> POST_LEVEL_START = new();
    public static readonly CallbackType<LevelCallbackParams> POST_LEVEL_UPDATE = new();
    public static readonly CallbackType<LevelCallbackParams> POST_LEVEL_CLEAR = new();
    public static readonly CallbackType<LevelCallbackParams> POST_PREPARE_FOR_BATTLE = new();
    public static readonly CallbackType<LevelCallbackParams> POST_HUGE_WAVE_EVENT = new();
    public static readonly CallbackType<LevelCallbackParams> POST_FINAL_WAVE_EVENT = new();
    public static readonly CallbackType<PostWaveParams> POST_WAVE = new();
    /// <summary>Filtered by the wave's number.</summary>
    public static readonly CallbackType<PostWaveParams> POST_WAVE_FINISHED = new();
    /// <summary>Filtered by the kind of game over.</summary>
    public static readonly CallbackType<PostGameOverParams> POST_GAME_OVER = new();
}
