namespace Lumo.Playthrough;

/// <summary>What a player has, and where he is, when the story reaches a stage.</summary>
public static class Story
{
    private const int DAYS = 11;

    private static readonly NamespaceID[] firstBlueprints =
        [VanillaContraptionID.dispenser, VanillaContraptionID.furnace, VanillaContraptionID.obsidian, VanillaContraptionID.mineTNT];

    // Who plays with care can pay for one more slot in each chapter.
    private static readonly string[] slots =
        [LogicUnlockNames.blueprintSlot1, LogicUnlockNames.blueprintSlot2, LogicUnlockNames.blueprintSlot3, LogicUnlockNames.blueprintSlot4];

    /// <summary>The chapters in the order in which they are told.</summary>
    public static readonly NamespaceID[] Chapters =
        [VanillaAreaID.halloween, VanillaAreaID.dream, VanillaAreaID.castle, VanillaAreaID.mausoleum, VanillaAreaID.ship, VanillaAreaID.palace];

    /// <summary>All days of the story, the first before any chapter.</summary>
    public static readonly NamespaceID[] Days = [VanillaStageID.prologue, .. Chapters.SelectMany(GetDays)];

    /// <summary>The day on which the stage's chapter begins.</summary>
    public static NamespaceID GetFirstDay(NamespaceID stage) => GetDays(Chapters[GetChapter(stage)]).First();

    public static IEnumerable<NamespaceID> GetDays(NamespaceID chapter) =>
        Enumerable.Range(1, DAYS).Select(day => VanillaStageID.Get($"{chapter.Path}_{day}"));

    /// <summary>What the arcade has, machine by machine.</summary>
    public static IEnumerable<NamespaceID> Arcade => FullGame.All<StageDefinition>().Select(static stage => stage.GetID()).Where(IsOfArcade);

    public static NamespaceID GetArea(NamespaceID stage) => stage == VanillaStageID.tutorial || stage == VanillaStageID.prologue
        ? VanillaAreaID.day
        : FullGame.FindArcadeArea(stage) ?? Chapters[GetChapter(stage)];

    /// <summary>Those of the first lesson, and what each day before gave.</summary>
    public static NamespaceID[] GetBlueprints(NamespaceID stage) => [.. firstBlueprints, .. GetGifts(GetDaysBefore(stage))];

    /// <summary>What can be chosen for the first time, or nothing where nothing is chosen.</summary>
    public static NamespaceID[] FindNewCards(NamespaceID stage)
    {
        if (!HasChoice(stage))
            return [];
        var before = GetDaysBefore(stage).Reverse().ToArray();
        return [.. GetGifts(before.Take(1)).Concat(GetGifts(before.Skip(1).Take(before.TakeWhile(static day => !HasChoice(day)).Count())))];
    }

    /// <summary>Whether the player brings his own cards.</summary>
    public static bool HasChoice(NamespaceID stage) => FullGame.Find<StageDefinition>(stage)?.GetProperty(LogicStageProps.NEED_BLUEPRINTS) == true;

    private static IEnumerable<NamespaceID> GetGifts(IEnumerable<NamespaceID> stages) => stages
        .Select(static day => FullGame.Find<StageDefinition>(day)?.GetProperty(LogicStageProps.CLEAR_PICKUP_CONTENT_ID))
        .OfType<NamespaceID>().Where(static id => FullGame.Find<EntityDefinition>(id)?.Type == EntityTypes.PLANT);

    /// <summary>Brings a new profile to where the stage begins.</summary>
    public static void Tell(NamespaceID stage, IGlobalSaveData saves)
    {
        foreach (var day in GetDaysBefore(stage))
            saves.Unlock(LogicUnlockID.GetLevelClearUnlock(day));
        if (saves.IsLevelCleared(VanillaStageID.halloween2))
            saves.Unlock(VanillaUnlockID.starshard);
        if (HasTrigger(stage))
            saves.Unlock(VanillaUnlockID.trigger);
        foreach (var slot in slots.Take(GetChapter(stage)))
            saves.Unlock(VanillaUnlockID.Get(slot));
    }

    /// <summary>Whether the player has the red button: the lesson comes just before its night.</summary>
    public static bool HasTrigger(NamespaceID stage) =>
        stage == VanillaStageID.triggerTutorial || stage == VanillaStageID.halloween7 || GetDaysBefore(stage).Contains(VanillaStageID.halloween7);

    /// <summary>What the talk before a lesson does.</summary>
    public static void PrepareLesson(LevelEngine level)
    {
        if (level.StageID == VanillaStageID.starshardTutorial)
            level.Spawn(VanillaContraptionID.dispenser, level.GetEntityGridPosition(4, 2), null);
    }

    private static IEnumerable<NamespaceID> GetDaysBefore(NamespaceID stage)
    {
        var day = stage == VanillaStageID.tutorial ? VanillaStageID.prologue
            : stage == VanillaStageID.starshardTutorial ? VanillaStageID.halloween2
            : stage == VanillaStageID.triggerTutorial ? VanillaStageID.halloween7
            : stage;
        return Days.TakeWhile(other => other != day);
    }

    // Whoever plays in the arcade has seen it all.
    private static int GetChapter(NamespaceID stage) => IsOfArcade(stage)
        ? Chapters.Length - 1
        : Math.Max(0, Array.FindIndex(Chapters, chapter => stage.Path.StartsWith(chapter.Path + "_", StringComparison.Ordinal)));

    private static bool IsOfArcade(NamespaceID stage) => FullGame.FindArcadeArea(stage) is not null;
}
