/*
 * Offers a blueprint that hands the first pearl found to the first free board. It needs both to
 * exist, and its board search also serves AddPearl.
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
        if (level.FindFirstEntity(VanillaProjectileID.breakoutPearl) is not { } pearl || FindFreeBoard(level) is not { } board)
            return;
        BreakoutBoard.ReturnPearl(board, pearl);
        board.PlaySound(VanillaSoundID.starshardUse);
    }

    /// <summary>
    /// Free means no target at all, or one already removed; a null target passes the pattern too.
    /// </summary>
    internal static Entity? FindFreeBoard(LevelEngine level) =>
        level.FindFirstEntity(static entity => entity.IsEntityOf(VanillaEffectID.breakoutBoard) && entity.Target is not { Removed: false });
}
