namespace Lumo.Engine.Tests.Battles;

/// <summary>Plays two battles side by side.</summary>
public static class Replay
{
    /// <summary>The first tick after which they differ, and the first field; null when they stay the same.</summary>
    public static string? FindDifference(Battle expected, Battle actual, int ticks, Func<int, Battle, Battle>? disturb = null)
    {
        for (var tick = 0; tick < ticks; tick++)
        {
            if (disturb is not null)
                actual = disturb(tick, actual);
            expected.Tick();
            actual.Tick();
            if (StateInspector.FindDifference(expected.Level.ToSerializable(), actual.Level.ToSerializable()) is { } difference)
                return $"tick {tick}: {difference}";
        }
        return null;
    }
}
