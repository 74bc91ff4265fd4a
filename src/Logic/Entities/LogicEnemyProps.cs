namespace Lumo.Logic.Entities;

/// <summary>What the framework knows of enemies.</summary>
[PropertyRegistryRegion("entity")]
public static class LogicEnemyProps
{
    /// <summary>The enemy's occasional cry.</summary>
    public static readonly PropertyMeta<NamespaceID> CRY_SOUND = new("crySound");
    /// <summary>Pitch factor of its cries.</summary>
    public static readonly PropertyMeta<float> CRY_PITCH = new("cryPitch");
    /// <summary>Where a riding passenger sits relative to it.</summary>
    public static readonly PropertyMeta<Vector3> PASSENGER_OFFSET = new("passengerOffset");
    /// <summary>The enemy only stands in the level's preview of its waves.</summary>
    public static readonly PropertyMeta<bool> PREVIEW_ENEMY = new("previewEnemy");
    /// <summary>Counts as alive although dead (<see cref="LogicEntityExt.IsAliveEnemy"/>).</summary>
    public static readonly PropertyMeta<bool> ASSUME_ALIVE = new("assume_alive");
    /// <summary>Does not count as an active enemy.</summary>
    public static readonly PropertyMeta<bool> NOT_ACTIVE_ENEMY = new("notActiveEnemy");
    /// <summary>Tags that contraptions counter.</summary>
    public static readonly PropertyMeta<NamespaceID[]> COUNTER_TAGS = new("counter_tags", default, "attackerTags");
    /// <summary>The enemy cannot end the game by entering the house and does not set off a lane cart.</summary>
    public static readonly PropertyMeta<bool> HARMLESS = new("harmless");

    public static NamespaceID? GetCrySound(this Entity entity) => entity.GetProperty(CRY_SOUND);

    public static float GetCryPitch(this Entity entity) => entity.GetProperty(CRY_PITCH);

    public static Vector3 GetPassengerOffset(this Entity entity) => entity.GetProperty(PASSENGER_OFFSET);

    public static bool IsPreviewEnemy(this Entity entity) => entity.GetProperty(PREVIEW_ENEMY);
    public static void SetPreviewEnemy(this Entity entity, bool value) => entity.SetProperty(PREVIEW_ENEMY, value);

    public static bool AssumeAlive(this Entity entity) => entity.GetProperty(ASSUME_ALIVE);

    public static bool IsNotActiveEnemy(this Entity entity) => entity.GetProperty(NOT_ACTIVE_ENEMY);
    public static bool IsNotActiveEnemy(this EntityDefinition definition) => definition.GetProperty(NOT_ACTIVE_ENEMY);

    public static NamespaceID[]? GetCounterTags(this EntityDefinition definition) => definition.GetProperty(COUNTER_TAGS);

    public static bool IsHarmless(this Entity entity) => entity.GetProperty(HARMLESS);
    public static bool IsHarmless(this EntityDefinition definition) => definition.GetProperty(HARMLESS);
}
