namespace Lumo.Playthrough;

/// <summary>What somebody knows of a card who has read about it: what it is good for beyond shooting at whoever comes down the lane.</summary>
/// <param name="Worth">How gladly he takes it along when it helps.</param>
/// <param name="Plant">Where he puts it in a lane, if now is the time. The most dangerous lane is asked first.</param>
public sealed record Craft(int Worth, Planting? Plant = null)
{
    public static readonly NamespaceID[] Sturdy = Enemies(
        "gargoyle", "mummy", "mutant_zombie", "mega_mutant_zombie", "dullahan", "berserker", "bedserker", "diamond_helmetted_zombie",
        "iron_helmetted_zombie", "hell_chariot", "skeleton_warrior", "emperor_zombie", "shikaisen_zombie", "wicked_hermit_zombie", "pop_captain",
        "cannoneer_zombie", "skeleton_statue");

    public static readonly NamespaceID[] Small = Enemies("cave_spider", "spider", "imp", "zombie_cat");

    /// <summary>Against whom it helps, or nobody where it always does.</summary>
    public NamespaceID[] Against { get; init; } = [];

    /// <summary>On which lawns it is of use.</summary>
    public Func<LevelEngine, bool> Fits { get; init; } = static _ => true;

    /// <summary>Whether it also counts as one who shoots.</summary>
    public bool Shoots { get; init; }

    /// <summary>Whether it is too dear for the first few.</summary>
    public bool IsForLater { get; init; }

    /// <summary>Whether he keeps his energy for it.</summary>
    public bool IsSavedFor { get; init; }

    /// <summary>What else must come along.</summary>
    public NamespaceID? Needs { get; init; }

    /// <summary>How many he saves for.</summary>
    public int Enough { get; init; } = 2;

    /// <summary>When he gives it the red button.</summary>
    public Func<AlertGardener, Entity, Lane, bool>? Press { get; init; }

    /// <summary>When a starshard does more here than with a shooter.</summary>
    public Func<AlertGardener, Entity, Lane, bool>? Evoke { get; init; }

    /// <summary>When he breaks it himself, to have what is in it.</summary>
    public Func<AlertGardener, Entity, Lane, bool>? Break { get; init; }

    /// <summary>To which cell he points when it waits for that.</summary>
    public Func<AlertGardener, Entity, LawnGrid?>? Aim { get; init; }

    public bool Helps(IEnumerable<NamespaceID> enemies) => Against.Length == 0 || enemies.Any(Against.Contains);

    public static NamespaceID[] Enemies(params string[] names) => [.. names.Select(VanillaEnemyID.Get)];
}

public delegate Move? Planting(AlertGardener gardener, NamespaceID card, Lane lane);
