/*
 * Holds three blueprints for the breakout board: one returns a pearl, one spawns a pearl, one
 * upgrades the board. IsValid and Use rely on the same search, so what allows the pick is also
 * what gets changed.
 */
namespace Lumo.Vanilla.GameContent.SeedOptions;

/// <summary>Brings the first pearl back to a board with empty hands.</summary>
[AutoSeedOptionDefinition("return_pearl")]
public class ReturnPearl(string nsp, string name) : ConditionalOption(nsp, name)
{
    protected override bool IsValid(LevelEngine level) =>
        level.EntityExists(VanillaProjectileID.breakoutPearl) && FindFreeBoard(level) is not null;

    protected override void Use(LevelEngine level)
    {
        // Looks both up again, since Use keeps no result from IsValid, and does nothing, not even
        // a sound, if either is missing.
        if (level.FindFirstEntity(VanillaProjectileID.breakoutPearl) is not { } pearl || FindFreeBoard(level) is not { } board)
            return;
        BreakoutBoard.ReturnPearl(board, pearl);
        board.PlaySound(VanillaSoundID.starshardUse);
    }

    /// <summary>
    /// A board counts as free when it has no target or when its target has been removed. A target
    /// that is still there rules the board out.
    /// </summary>
    internal static Entity? FindFreeBoard(LevelEngine level) =>
        level.FindFirstEntity(static entity => entity.IsEntityOf(VanillaEffectID.breakoutBoard) && entity.Target is not { Removed: false });
}

/// <summary>Another pearl for a board with empty hands.</summary>
[AutoSeedOptionDefinition("add_pearl")]
public class AddPearl(string nsp, string name) : ConditionalOption(nsp, name)
{
    protected override bool IsValid(LevelEngine level) => ReturnPearl.FindFreeBoard(level) is not null;

    protected override void Use(LevelEngine level)
    {
        if (ReturnPearl.FindFreeBoard(level) is not { } board)
            return;
        BreakoutBoard.SpawnPearl(board);
        board.PlaySound(VanillaSoundID.starshardUse);
    }
}

/// <summary>A longer board, once.</summary>
[AutoSeedOptionDefinition("lengthen_board")]
public class LengthenBoard(string nsp, string name) : ConditionalOption(nsp, name)
{
    protected override bool IsValid(LevelEngine level) => FindShortBoard(level) is not null;

    protected override void Use(LevelEngine level)
    {
        if (FindShortBoard(level) is not { } board)
            return;
        BreakoutBoard.Upgrade(board);
        board.PlaySound(VanillaSoundID.gem);
    }

    /// <summary>
    /// Skips upgraded boards, so with several boards one is upgraded per use, and the option turns
    /// invalid once none is left.
    /// </summary>
    private static Entity? FindShortBoard(LevelEngine level) =>
        level.FindFirstEntity(static entity => entity.IsEntityOf(VanillaEffectID.breakoutBoard) && !BreakoutBoard.IsUpgraded(entity));
}
