using Lumo.Engine.Seeds;
using Lumo.Playthrough;

namespace Lumo.Bench.Stages;

/// <summary>Plays the puzzles with somebody who thinks, and with each of their cards alone.</summary>
internal static class PuzzleTable
{
    private const int SEEDS = 5;

    public static void Print(string[] names)
    {
        Console.WriteLine($"{"puzzle",-42} {"energy",6} {"thinks",7} {"minutes",8}  one card alone");
        var puzzles = FullGame.All<StageDefinition>().Where(static stage => stage.GetStageType() == StageTypes.TYPE_PUZZLE);
        foreach (var stage in puzzles.Where(stage => names.Length == 0 || names.Any(name => stage.GetID().Path.Contains(name, StringComparison.Ordinal))))
        {
            var thinks = Play(stage.GetID(), static game => new Puzzler(game).Act);
            var cards = Enumerable.Range(0, GetCards(stage.GetID()).Length)
                .Select(slot => $"{GetCards(stage.GetID())[slot]} {Play(stage.GetID(), game => new Presser(game, slot).Act).Count(static o => o.Won)}");
            Console.WriteLine(
                $"{stage.GetID().Path,-42} {stage.GetProperty(EngineLevelProps.START_ENERGY),6} {thinks.Count(static o => o.Won),4}/{SEEDS} "
                + $"{thinks.Average(static o => o.Seconds) / 60,8:0.0}  {string.Join(", ", cards)}"
                + (thinks.Any(static o => !o.Won && !o.Lost) ? "  never ended" : ""));
        }
    }

    private static Outcome[] Play(NamespaceID stage, Func<StageGame, Action> player) =>
        [.. Enumerable.Range(1, SEEDS).AsParallel().AsOrdered().WithDegreeOfParallelism(3).Select(seed => Match.Play(stage, seed, player))];

    private static string[] GetCards(NamespaceID stage)
    {
        var level = new StageGame(stage, 1).Level;
        return [.. Enumerable.Range(0, level.GetSeedSlotCount()).Select(level.GetSeedPackAt)
            .OfType<SeedPack>().Select(static pack => pack.GetDefinitionID().Path)];
    }
}
