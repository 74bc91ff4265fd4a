namespace Lumo.Bench.Battle;

/// <summary>
/// How many fight; missiles are shots and the sparks where they hit. A settled crowd stays the same entities: nobody dies, and what is
/// spent starts again.
/// </summary>
internal sealed record Crowd(int Defenders, int Walkers, int Missiles, bool Settled)
{
    public const int DEFENDERS = Garden.LANES * Garden.COLUMNS;

    /// <summary>So many times 500. The lawn has no room for more defenders, but for more of all the others.</summary>
    public static Crowd Of(int times, bool settled = false) => new(DEFENDERS, 150 * times, 350 * times - DEFENDERS, settled);
}
