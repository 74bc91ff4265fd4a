/*
 * Fills the blueprint slots, applies the unlocked slot counts and answers questions about the
 * level's kind and its stage behaviours. Both ways of filling slots first copy the present packs
 * into a list, then for each slot take a matching pack out of that list or create a new one.
 * Taking a pack also clears the slot it lay in, so the order of slots may change without one pack
 * ending up in two places.
 */
namespace Lumo.Logic.Levels;

// What the level is set up with, and what it is like.
public static partial class LogicLevelExt
{
    /// <summary>Fills the slots with the chosen blueprints. One that was there before keeps its recharge.</summary>
    public static void SetupBattleBlueprints(this LevelEngine level, BlueprintChooseItem[] items)
    {
        // Copied before any slot changes, because packs that the loop displaces must still be
        // found later.
        var old = level.GetAllSeedPacks().ToList();
        for (var i = 0; i < level.GetSeedSlotCount(); i++)
        {
            // Slots beyond the chosen items get a default item, whose null id empties them: with 3
            // items and 5 slots, the last two are cleared.
            var item = i < items.Length ? items[i] : default;
            if (item.id is null)
            {
                level.RemoveSeedPackAt(i);
                continue;
            }

            var pack = level.TakeLastBlueprint(item.id, item.isCommandBlock, old) ?? level.CreateBattleSeedPack(item);
            level.ReplaceSeedPackAt(i, pack);
        }
    }

    /// <summary>Hands out these blueprints, and has no slot for others.</summary>
    public static void GiveBlueprints(this LevelEngine level, params NamespaceID[] blueprints)
    {
        // Set before filling, so that each blueprint has a slot: three blueprints give three
        // slots.
        level.SetSeedSlotCount(blueprints.Length);
        level.FillSeedPacks(blueprints);
    }

    /// <summary>Hands out fixed blueprints. Slots beyond them stay as they are.</summary>
    public static void FillSeedPacks(this LevelEngine level, IEnumerable<NamespaceID> blueprints)
    {
        var old = level.GetAllSeedPacks().ToList();
        var index = 0;
        foreach (var id in blueprints)
        {
            var pack = level.TakeLastBlueprint(id, false, old);
            if (pack is null)
            {
                pack = level.CreateSeedPack(id);
                // Only new packs begin with the start recharge; a reused one keeps its state.
                pack?.SetStartRecharge(true);
            }

            // The index moves on even if no pack could be made, so later blueprints keep their
            // places.
            level.ReplaceSeedPackAt(index++, pack);
        }
    }

    /// <summary>
    /// Takes the first pack that matches both the identifier and the command block flag; empty
    /// slots in the list are skipped.
    /// </summary>
    public static ClassicSeedPack? GetLastBlueprint(
        this LevelEngine level, NamespaceID id, bool commandBlock, IEnumerable<ClassicSeedPack?> oldSeedPacks) =>
        oldSeedPacks.FirstOrDefault(pack => pack is not null && pack.GetDefinitionID() == id && pack.IsCommandBlock() == commandBlock);

    // A pack fills one slot only, and leaves its old one before it enters the new one.
    private static ClassicSeedPack? TakeLastBlueprint(this LevelEngine level, NamespaceID id, bool commandBlock, List<ClassicSeedPack?> old)
    {
        if (level.GetLastBlueprint(id, commandBlock, old) is not { } pack)
            return null;
        // Leaves the list, so that asking twice for the same blueprint gives two different packs
        // or a new one.
        old.Remove(pack);
        // The pack may have lost its slot already. If slots A, B become B, A, then B moves to slot
        // 0 in place of A, and A is afterwards found in the list only.
        if (level.GetSeedPackIndex(pack) is >= 0 and var index)
            level.RemoveSeedPackAt(index);
        return pack;
    }

    private static ClassicSeedPack? CreateBattleSeedPack(this LevelEngine level, BlueprintChooseItem item)
    {
        if (level.CreateSeedPack(item.id) is not { } pack)
            return null;
        // Before the first flag a new pack has to go through its start recharge; from flag 1 on it
        // is ready at once.
        if (level.CurrentFlag < 1)
            pack.SetStartRecharge(true);
        else
            pack.FullRecharge();
        pack.SetCommandBlock(item.isCommandBlock);
        return pack;
    }

    /// <summary>
    /// Asks the callbacks registered for this blueprint; the answer is false unless one of them
    /// changes it.
    /// </summary>
    public static bool IsBlueprintNotRecommmended(this LevelEngine level, NamespaceID blueprintID)
    {
        var result = new CallbackResult(false);
        level.Triggers.RunCallbackWithResultFiltered(
            LogicLevelCallbacks.GET_BLUEPRINT_NOT_RECOMMONDED, new(level, blueprintID), result, blueprintID);
        return result.GetValue<bool>();
    }

    /// <summary>Gives the level the slots that the player has unlocked.</summary>
    public static void UpdatePersistentLevelUnlocks(this LevelEngine level)
    {
        // The counts come from the player's save and replace those the level had.
        level.SetSeedSlotCount(Global.Saves.GetBlueprintSlots());
        level.SetStarshardSlotCount(Global.Saves.GetStarshardSlots());
        level.SetArtifactSlotCount(Global.Saves.GetArtifactSlots());
    }

    public static bool IsDay(this LevelEngine level)
    {
        var cycle = level.GetDayNightCycleOverride();
        // An override decides alone: NIGHT gives false even in an area tagged as day. Only NONE
        // consults the tags, and missing tags count as not day.
        return cycle != LogicDayNightCycles.NONE
            ? cycle == LogicDayNightCycles.DAY
            : level.GetAreaTags()?.Contains(LogicAreaTags.day) == true;
    }

    /// <summary>
    /// Draws from the level's own conveyor pool, and gives null if it has none.
    /// </summary>
    public static SeedPack? ConveyRandomSeedPack(this LevelEngine level) =>
        level.GetConveyorPool() is { } pool ? level.ConveyRandomSeedPack(pool) : null;

    public static bool IsFirstAdventure(this LevelEngine level) => level.IsAdventure() && !level.IsRerun;

    // Stage behaviours serve every level at once and keep what they remember on the level.
    public static T? GetBehaviourField<T>(this LevelEngine level, PropertyKey<T> key) => level.GetProperty(key);
    public static T? GetBehaviourField<T>(this LevelEngine level, NamespaceID? id, PropertyKey<T> key) => level.GetProperty(key);
    /// <summary>
    /// Kept as a level property under the key alone, so two behaviours that use the same key would
    /// share one value.
    /// </summary>
    public static void SetBehaviourField<T>(this LevelEngine level, PropertyKey<T> key, T? value) => level.SetProperty(key, value);
    public static void SetBehaviourField<T>(this LevelEngine level, NamespaceID? id, PropertyKey<T> key, T? value) =>
        level.SetProperty(key, value);
    /// <summary>
    /// Behaviours belong to the stage definition, so the answer comes from there.
    /// </summary>
    public static bool HasBehaviour<T>(this LevelEngine level) where T : StageBehaviour => level.StageDefinition.HasBehaviour<T>();
    public static bool HasBehaviour(this LevelEngine level, StageBehaviour behaviour) => level.StageDefinition.HasBehaviour(behaviour);
}
