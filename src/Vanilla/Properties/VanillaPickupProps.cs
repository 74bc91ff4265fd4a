namespace Lumo.Vanilla.Properties;

/// <summary>What the base content knows of pickups.</summary>
[PropertyRegistryRegion("entity")]
public static class VanillaPickupProps
{
    /// <summary>Ticks since the pickup was collected.</summary>
    public static readonly PropertyMeta<int> COLLECTED_TIME = new("collectedTime");
    /// <summary>An important pickup never times out or vanishes and cannot be absorbed by the blue UFO.</summary>
    public static readonly PropertyMeta<bool> IMPORTANT = new("important");
    /// <summary>The pickup is not collected automatically.</summary>
    public static readonly PropertyMeta<bool> NO_AUTO_COLLECT = new("noAutoCollect");
    /// <summary>Sound played when the dropped pickup lands.</summary>
    public static readonly PropertyMeta<NamespaceID> DROP_SOUND = new("dropSound");
    /// <summary>Sound played when the pickup is collected (the clear pickup sets its own at initialisation).</summary>
    public static readonly PropertyMeta<NamespaceID> COLLECT_SOUND = new("collectSound");
    /// <summary>Energy the pickup gives when collected (added to the level's energy with a delay).</summary>
    public static readonly PropertyMeta<int> ENERGY_VALUE = new("energyValue");
    /// <summary>Money the pickup gives when collected (added with a delay).</summary>
    public static readonly PropertyMeta<int> MONEY_VALUE = new("moneyValue");
    /// <summary>The pickup is removed at once when collected.</summary>
    public static readonly PropertyMeta<bool> REMOVE_ON_COLLECT = new("removeOnCollect");
    /// <summary>The blue UFO cannot absorb the pickup.</summary>
    public static readonly PropertyMeta<bool> NO_PICKUP_STOLEN = new("no_pickup_stolen");
    /// <summary>The pickup cannot be collected, neither automatically nor with the pointer (set while absorbed by a UFO).</summary>
    public static readonly PropertyMeta<bool> NO_COLLECT = new("noCollect");
    /// <summary>The pickup is not kept inside the visible screen.</summary>
    public static readonly PropertyMeta<bool> NO_LIMIT_IN_SCREEN = new("no_limit_in_screen");
    /// <summary>What the pickup holds.</summary>
    public static readonly PropertyMeta<NamespaceID> CONTENT_ID = new("content_id");
    /// <summary>
    /// The collect sound of a value pickup plays with a pitch drawn uniformly from 0.95 to 1.5 by the presentation's random source, else with pitch 1.
    /// </summary>
    public static readonly PropertyMeta<bool> PLAY_RANDOM_PITCH_ON_COLLECT = new("play_random_pitch_on_collect");

    public static int GetCollectedTime(this Entity entity) => entity.GetProperty(COLLECTED_TIME);
    public static void SetCollectedTime(this Entity entity, int value) => entity.SetProperty(COLLECTED_TIME, value);

    public static bool IsImportantPickup(this Entity entity) => entity.GetProperty(IMPORTANT);

    public static bool NoAutoCollect(this Entity entity) => entity.GetProperty(NO_AUTO_COLLECT);

    public static NamespaceID? GetDropSound(this Entity entity) => entity.GetProperty(DROP_SOUND);

    public static NamespaceID? GetCollectSound(this Entity entity) => entity.GetProperty(COLLECT_SOUND);
    public static void SetCollectSound(this Entity entity, NamespaceID? value) => entity.SetProperty(COLLECT_SOUND, value);

    public static int GetEnergyValue(this Entity entity) => entity.GetProperty(ENERGY_VALUE);
    public static int GetEnergyValue(this EntityDefinition definition) => definition.GetProperty(ENERGY_VALUE);

    public static int GetMoneyValue(this Entity entity) => entity.GetProperty(MONEY_VALUE);

    public static bool RemoveOnCollect(this Entity entity) => entity.GetProperty(REMOVE_ON_COLLECT);

    public static bool NoPickupStolen(this Entity entity) => entity.GetProperty(NO_PICKUP_STOLEN);

    public static bool NoCollect(this Entity entity) => entity.GetProperty(NO_COLLECT);

    public static bool NoLimitInScreen(this Entity entity) => entity.GetProperty(NO_LIMIT_IN_SCREEN);

    public static NamespaceID? GetPickupContentID(this Entity entity) => entity.GetProperty(CONTENT_ID);
    public static void SetPickupContentID(this Entity entity, NamespaceID? value) => entity.SetProperty(CONTENT_ID, value);

    public static bool PlayRandomPitchOnCollect(this Entity entity) => entity.GetProperty(PLAY_RANDOM_PITCH_ON_COLLECT);

    public static void AddPickupCollectedTime(this Entity entity, int value) => entity.SetCollectedTime(entity.GetCollectedTime() + value);
}
