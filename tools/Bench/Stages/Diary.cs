using Lumo.Playthrough;

namespace Lumo.Bench.Stages;

/// <summary>Tells one game of a stage, line by line: for whoever sets its numbers.</summary>
internal static class Diary
{
    private const int SECONDS_PER_LINE = 10;

    public static void Print(NamespaceID stage, int seed, Plan plan)
    {
        var game = new StageGame(stage, seed, plan: plan);
        var cards = Enumerable.Range(0, game.Level.GetSeedSlotCount()).Select(slot => game.Level.GetSeedPackAt(slot)?.GetSeedEntityID()?.Path);
        Console.WriteLine(string.Join(", ", cards));
        var act = Match.ChoosePlayer(game);
        var told = 0;
        while (!game.IsOver && game.Level.GetLevelTime() < Match.LONGEST_MINUTES * 60 * game.Level.TPS)
        {
            act();
            game.Tick();
            if (game.Level.GetLevelTime() % (SECONDS_PER_LINE * game.Level.TPS) != 0)
                continue;
            var moves = game.Moves.Skip(told).Where(static made => made.Move.Kind != MoveKind.Collect).Select(made => Tell(game, made.Move));
            Console.WriteLine(
                $"{game.Level.GetLevelTime() / game.Level.TPS,4} s  wave {game.Level.CurrentWave,2}  "
                + $"{(game.Level.IsConveyorMode() ? TellBelt(game.Level) : $"energy {game.Level.Energy,4}")}  "
                + $"{Count(game.Level, EntityTypes.PLANT)} | {Count(game.Level, EntityTypes.ENEMY)}{TellBosses(game.Level)} | {string.Join(", ", moves)}");
            told = game.Moves.Count;
        }
        Console.WriteLine(game.IsWon ? "won" : game.IsLost ? "lost" : "still going on");
    }

    private static string Tell(StageGame game, Move move) => move.Kind == MoveKind.Plant
        ? $"{(move.IsFromBelt ? "from the belt" : game.Level.GetSeedPackAt(move.Slot)?.GetSeedEntityID()?.Path)} at {move.Column},{move.Lane}"
        : move.Kind.ToString();

    // In brackets, what cannot be taken.
    private static string TellBelt(LevelEngine level) => "belt " + string.Join(' ', Enumerable.Range(0, level.GetConveyorSeedPackCount())
        .Select(level.GetConveyorSeedPackAt).Select(static card => card.CanPick() ? card?.GetSeedEntityID()?.Path : $"({card?.GetSeedEntityID()?.Path})"));

    private static string TellBosses(LevelEngine level) => string.Concat(level.GetEntities()
        .Where(static entity => entity.Type == EntityTypes.BOSS && !entity.IsDead)
        .Select(static boss => $"  {boss.GetDefinitionID().Path} {boss.Health:0} of {boss.GetMaxHealth():0} at {boss.GetColumn()}"));

    private static string Count(LevelEngine level, int type) => string.Join(", ", level.GetEntities()
        .Where(entity => entity.Type == type && !entity.IsDead)
        .GroupBy(entity => entity.GetDefinitionID().Path)
        .Select(group => $"{group.Count()} {group.Key}"));
}
