using Lumo.Playthrough.Worth;

namespace Lumo.Bench.Stages;

/// <summary>What those who fight do to a troop, without a starshard and with one.</summary>
internal static class EvocationTable
{
    public static void Print()
    {
        Console.WriteLine($"{"contraption",-32} {"plain",8} {"evoked",8}");
        foreach (var kind in Evocation.Fighters)
            Console.WriteLine($"{kind,-32} {Evocation.Try(kind, false),8:0} {Evocation.Try(kind, true),8:0}");
    }
}
