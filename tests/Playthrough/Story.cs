namespace Lumo.Playthrough;

/// <summary>What a player has, and where he is, when the story reaches a stage.</summary>
public static class Story
{
    private static readonly NamespaceID[] firstBlueprints =
        [VanillaContraptionID.dispenser, VanillaContraptionID.furnace, VanillaContraptionID.obsidian, VanillaContraptionID.mineTNT];

    private static readonly string[] days =
    [
        VanillaStageNames.prologue, VanillaStageNames.halloween1, VanillaStageNames.halloween2, VanillaStageNames.halloween3,
        VanillaStageNames.halloween4, VanillaStageNames.halloween5, VanillaStageNames.halloween6, VanillaStageNames.halloween7,
        VanillaStageNames.halloween8, VanillaStageNames.halloween9, VanillaStageNames.halloween10, VanillaStageNames.halloween11,
    ];

    public static NamespaceID GetArea(NamespaceID stage) =>
        stage == VanillaStageID.tutorial || stage == VanillaStageID.prologue ? VanillaAreaID.day : VanillaAreaID.halloween;

    /// <summary>Those of the first lesson, and what each day before gave.</summary>
    public static NamespaceID[] GetBlueprints(NamespaceID stage)
    {
        var name = stage == VanillaStageID.starshardTutorial ? VanillaStageNames.halloween2
            : stage == VanillaStageID.triggerTutorial ? VanillaStageNames.halloween7
            : stage.Path;
        var earned = days.TakeWhile(day => day != name)
            .Select(static day => FullGame.Find<StageDefinition>(VanillaStageID.Get(day))?.GetProperty(LogicStageProps.CLEAR_PICKUP_CONTENT_ID));
        return [.. firstBlueprints, .. earned.OfType<NamespaceID>().Where(static id => FullGame.Find<EntityDefinition>(id) is not null)];
    }

    /// <summary>What the talk before a lesson does.</summary>
    public static void PrepareLesson(LevelEngine level)
    {
        if (level.StageID == VanillaStageID.starshardTutorial)
            level.Spawn(VanillaContraptionID.dispenser, level.GetEntityGridPosition(4, 2), null);
    }
}
