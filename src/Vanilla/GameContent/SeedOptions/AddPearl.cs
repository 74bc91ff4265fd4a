/*
 * Offers a blueprint that spawns a pearl for a free breakout board. It shares the board search
 * with ReturnPearl, both for allowing the pick and for acting on it.
 */
namespace Lumo.Vanilla.GameContent.SeedOptions;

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
