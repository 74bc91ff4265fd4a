namespace Lumo.Playthrough.Worth;

/// <summary>A place where a contraption is tried against what else its energy would buy.</summary>
/// <param name="Kind">The contraption's name.</param>
/// <param name="Place">When it should be worth its cost, in a few words.</param>
public sealed record Trial(string Kind, string Place)
{
    public Measure Measure { get; init; }
    public NamespaceID Area { get; init; } = VanillaAreaID.halloween;
    public Siege? Siege { get; init; }
    public float Seconds { get; init; } = 90;

    /// <summary>What stands there in any case.</summary>
    public Bed[] Friends { get; init; } = [];

    /// <summary>Where the contraption is put.</summary>
    public (int Column, int Lane)[] Cells { get; init; } = [(3, Garden.LANE)];

    /// <summary>What is bought instead: from the first on, until at least the same energy is spent. Where there is no room, nothing.</summary>
    public Bed[] Instead { get; init; } = [];

    /// <summary>Cards in the player's hand, ready for use.</summary>
    public string[] Blueprints { get; init; } = [];

    /// <summary>What a player does there, whatever he bought: in that second, and again every so many.</summary>
    public Action<Garden>? Use { get; init; }
    public int At { get; init; } = 1;
    public int Every { get; init; }

    /// <summary>How well it does, and how well the others do.</summary>
    public (float With, float Instead) Play(int seed)
    {
        using var with = new Garden(this, seed);
        foreach (var (column, lane) in Cells)
            with.Plant(new(Kind, column, lane));
        with.Play();
        using var without = new Garden(this, seed);
        foreach (var bed in Instead.TakeWhile(_ => without.Spent < with.Spent))
            without.PlantIfFree(bed);
        without.Play();
        // Energy is spent in large pieces. What the others had too much of does not count.
        var share = Measure == Measure.Beaten && without.Spent > with.Spent ? with.Spent / (float)without.Spent : 1;
        return (with.Result, without.Result * share);
    }
}
