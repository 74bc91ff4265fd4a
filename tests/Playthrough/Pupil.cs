namespace Lumo.Playthrough;

/// <summary>Does what a lesson asks for.</summary>
public sealed class Pupil(LevelEngine level)
{
    public Move? Choose()
    {
        if (level.StageID == VanillaStageID.tutorial)
            return FirstLesson(level.GetProperty(TutorialStage.PROP_STATE));
        if (level.StageID == VanillaStageID.starshardTutorial)
            return level.GetStarshardCount() > 0 ? Use(MoveKind.Evoke) : null;
        if (level.StageID == VanillaStageID.triggerTutorial)
            return TriggerLesson(level.GetProperty(TriggerTutorialStage.PROP_STATE));
        throw new NotSupportedException($"Nobody has taught the lesson {level.StageID} yet.");
    }

    private Move? FirstLesson(int state) => state switch
    {
        < 5 => Plant(VanillaContraptionID.dispenser, 1),
        5 => Plant(VanillaContraptionID.dispenser, 1, FindEnemyLane()),
        < 11 => Plant(VanillaContraptionID.furnace, 0),
        11 => Plant(VanillaContraptionID.obsidian, 4, FindEnemyLane()),
        13 => Plant(VanillaContraptionID.mineTNT, 5),
        // The mine needs its time, and so does the next one.
        14 => Plant(VanillaContraptionID.mineTNT, Math.Min(5, FindEnemyColumn() - 3), FindEnemyLane())
            ?? (HasMineAhead() ? null : Plant(VanillaContraptionID.obsidian, Math.Min(4, FindEnemyColumn() - 1), FindEnemyLane())),
        16 or 17 => Use(MoveKind.Dig),
        _ => null,
    };

    private Move? TriggerLesson(int state) => state switch
    {
        0 => Plant(VanillaContraptionID.tnt, 4),
        1 or 2 => Use(MoveKind.Trigger),
        // The blueprint is locked until the trigger is in the hand.
        4 => Move.Plant(level.GetSeedPackIndex(VanillaContraptionID.tnt), 4, 0) with { IsTriggered = true },
        _ => null,
    };

    private int? FindEnemyLane() => FindEnemy()?.GetLane();
    private bool HasMineAhead() =>
        FindEnemy() is { } enemy
        && level.FindFirstEntity(entity => entity.IsEntityOf(VanillaContraptionID.mineTNT) && entity.GetLane() == enemy.GetLane()) is not null;
    private int FindEnemyColumn() => FindEnemy()?.GetColumn() ?? level.GetMaxColumnCount();
    private Entity? FindEnemy() => level.FindFirstEntity(static entity => entity.Type == EntityTypes.ENEMY && !entity.IsDead);

    private Move? Use(MoveKind kind) =>
        level.FindFirstEntity(static entity => entity.Type == EntityTypes.PLANT && !entity.IsDead) is { } contraption
            ? new Move(kind, Entity: contraption.ID)
            : null;

    private Move? Plant(NamespaceID id, int column, int? lane = null)
    {
        var slot = level.GetSeedPackIndex(id);
        if (slot < 0 || !level.GetSeedPackAt(slot).CanPick())
            return null;
        int[] lanes = lane is { } only ? [only] : [.. level.GetAllLanes()];
        foreach (var candidate in lanes)
        {
            if (level.GetGrid(column, candidate)?.CanPlaceBlueprint(id, out _) == true)
                return Move.Plant(slot, column, candidate);
        }
        return null;
    }
}
