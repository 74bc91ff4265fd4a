namespace Lumo.Replays;

/// <summary>A battle that goes the same way each time. It stops now and then to be looked at, and is saved and loaded on the way.</summary>
public sealed record Trial(string Name, Func<IEnumerable<(int Tick, LevelEngine Level)>> Play);
