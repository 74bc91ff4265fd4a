namespace Lumo.Playthrough;

/// <summary>How a stage went.</summary>
public sealed record Outcome(bool Won, bool Lost)
{
    private const int LOST = 6;
    private const float LOSSES_PER_CART = 10;

    public float Seconds { get; init; }
    public int Waves { get; init; }

    /// <summary>Carts that had to roll.</summary>
    public int Carts { get; init; }

    /// <summary>Contraptions that enemies destroyed; in the last wave, too.</summary>
    public int Losses { get; init; }
    public int LastLosses { get; init; }

    /// <summary>How near to the house an enemy came in the last wave, in cells: 0 stands before the door, 9 at the far edge.</summary>
    public float LastDistance { get; init; }

    /// <summary>Who came into the house, or who still stood there when nobody had won after a long time.</summary>
    public NamespaceID? Winner { get; init; }

    /// <summary>From the first boss's arrival to the last one's end, and whatever is played between them.</summary>
    public float FightSeconds { get; init; }

    /// <summary>How long each boss stood, in the order in which they came.</summary>
    public IReadOnlyList<(NamespaceID Boss, float Seconds)> Bosses { get; init; } = [];

    /// <summary>How hard the night was, in carts: a lost night counts as one more than all of them, and ten broken machines as one.</summary>
    public float Trouble => (Won ? Carts : LOST) + Losses / LOSSES_PER_CART;

    /// <summary>For how long energy lay there that would have bought three dispensers.</summary>
    public float SpareSeconds { get; init; }

    /// <summary>Most enemies at once.</summary>
    public int Crowd { get; init; }
}
