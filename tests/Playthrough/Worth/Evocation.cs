namespace Lumo.Playthrough.Worth;

/// <summary>What a starshard is worth in a contraption that fights.</summary>
public static class Evocation
{
    private const int COLUMN = 2;
    private const int SECONDS = 25;

    /// <summary>Those whose evocation strikes at once, wherever they stand.</summary>
    public static readonly string[] Fighters =
    [
        "dispenser", "small_dispenser", "punchton", "tnt", "soul_furnace", "silvenser", "drivenser", "pistenser", "totenser", "wooden_dropper",
        "spike_block", "stone_dropper", "thunder_drum", "tesla_coil", "note_block", "triplenser", "repeatenser", "splitenser", "necrotombstone",
        "beacon", "transfenser", "gravelpult", "amethyst_pylon", "nuke", "golden_dropper", "skyward_beacon", "diamond_spikes",
    ];

    /// <summary>The health that a troop loses.</summary>
    public static float Try(string kind, bool evoked)
    {
        var trial = new Trial(kind, "a troop")
        {
            Siege = new("iron_helmetted_zombie") { Lanes = [1, 2, 3], Crowd = 3, Wait = SECONDS },
            Use = evoked ? garden => garden.Evoke(kind) : null,
            At = 0,
            Seconds = SECONDS,
        };
        using var garden = new Garden(trial, seed: 1);
        garden.Put(new(kind, COLUMN));
        garden.Play();
        return garden.Result;
    }
}
