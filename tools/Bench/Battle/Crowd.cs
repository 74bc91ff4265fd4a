namespace Lumo.Bench.Battle;

/// <summary>
/// How many fight; missiles are shots and the sparks where they hit. A settled crowd stays the same entities: nobody dies, and what is
/// spent starts again.
/// </summary>
internal sealed record Crowd(int Defenders, int Walkers, int Missiles, bool Settled)
{
    public static Crowd Of(int times, bool settled = false) => new(45 * times, 150 * times, 305 * times, settled);
}
