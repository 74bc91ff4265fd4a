using Lumo.Playthrough.Worth;

namespace Lumo.Bench.Stages;

/// <summary>Tries every contraption where it should be worth its cost, and prints what else the energy would have bought there.</summary>
internal static class WorthTable
{
    private const int SEEDS = 3;

    public static void Print(string[] names)
    {
        Console.WriteLine($"{"contraption",-32} {"cost",5}  {"where",-36} {"",-10} {"with it",8} {"instead",8}  ");
        foreach (var trial in Trials.All.Where(trial => names.Length == 0 || names.Contains(trial.Kind)))
        {
            var results = Enumerable.Range(1, SEEDS).Select(trial.Play).ToArray();
            var (with, instead) = (results.Average(static r => r.With), results.Average(static r => r.Instead));
            Console.WriteLine(
                $"{trial.Kind,-32} {Garden.GetCost(trial.Kind),5}  {trial.Place,-36} {trial.Measure,-10} {with,8:0} {instead,8:0}  "
                + $"{(with > instead ? "" : "NOT ")}{string.Join(", ", trial.Instead.GroupBy(static bed => bed.Kind).Select(static group => group.Key))}");
        }
    }
}
