/*
 * Offers a blueprint that upgrades the first breakout board not upgraded yet. Both methods go
 * through FindShortBoard, so the option is invalid when no such board exists.
 */
namespace Lumo.Vanilla.GameContent.SeedOptions;

/// <summary>A longer board, once.</summary>
[AutoSeedOptionDefinition("lengthen_board")]
public class LengthenBoard(string nsp, string name) : ConditionalOption(nsp, name)
{
    protected override bool IsValid(LevelEngine level) => FindShortBoard(level) is not null;

    protected override void Use(LevelEngine level)
    {
        // Searches again, because the board found by IsValid is not kept.
        if (FindShortBoard(level) is not { } board)
            return;
        BreakoutBoard.Upgrade(board);
        board.PlaySound(VanillaSoundID.gem);
    }

    private static Entity? FindShortBoard(LevelEngine level) =>
        level.FindFirstEntity(static entity => entity.IsEntityOf(VanillaEffectID.breakoutBoard) && !BreakoutBoard.IsUpgraded(entity));
}
