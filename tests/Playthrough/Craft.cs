namespace Lumo.Playthrough;

/// <summary>What a card is good for beyond shooting at whoever comes down the lane.</summary>
public enum Use
{
    /// <summary>Lights up who cannot be hit in the dark.</summary>
    Lamp,
    /// <summary>Waits in the way of somebody sturdy, and is gone with him.</summary>
    Trap,
    /// <summary>Strikes at arm's length, from behind the wall.</summary>
    Guard,
    /// <summary>Hurts whoever stands at the wall.</summary>
    Spikes,
    /// <summary>Lies under the lawn's edge and helps the shots to hit.</summary>
    Pad,
    /// <summary>Makes every shot that passes it stronger.</summary>
    Torch,
    /// <summary>Strikes at many in all lanes, when it is told to.</summary>
    Drum,
    /// <summary>Lets a machine sleep for a starshard.</summary>
    Silk,
    /// <summary>Covers who stands in front.</summary>
    Cover,
    /// <summary>Burns what costs nothing.</summary>
    Burner,
    /// <summary>Goes off where many are.</summary>
    Bomb,
    /// <summary>Makes whoever it looks at slow.</summary>
    Gaze,
    /// <summary>Calls others to fight.</summary>
    Grave,
    /// <summary>Is eaten by the first, and harms those beside him.</summary>
    Bait,
    /// <summary>Throws back who runs into it.</summary>
    Spring,
    /// <summary>Pays more than a furnace, and must not break.</summary>
    Barrel,
    /// <summary>Shines into the lanes beside it.</summary>
    Beacon,
    /// <summary>Blows a lane free.</summary>
    Gust,
    /// <summary>Shoots at those who fly, and at nobody else.</summary>
    Sky,
    /// <summary>Sweeps a lane, and pays in starshards.</summary>
    Sweep,
}

/// <summary>What somebody knows of a card who has read about it.</summary>
/// <param name="Worth">How gladly he takes it along when it helps.</param>
/// <param name="Against">Against whom it helps, or nobody where it always does.</param>
public sealed record Craft(Use Use, int Worth, params NamespaceID[] Against)
{
    private static readonly NamespaceID[] sturdy =
        Enemies("gargoyle", "mummy", "mutant_zombie", "mega_mutant_zombie", "dullahan", "berserker", "bedserker", "diamond_helmetted_zombie", "iron_helmetted_zombie",
            "hell_chariot", "skeleton_warrior", "emperor_zombie", "shikaisen_zombie", "wicked_hermit_zombie", "pop_captain", "cannoneer_zombie", "skeleton_statue");

    private static readonly NamespaceID[] small = Enemies("cave_spider", "spider", "imp", "zombie_cat");

    private static readonly Dictionary<string, Craft> known = new()
    {
        ["glowstone"] = new(Use.Lamp, 9, Enemies("ghost")),
        ["mine_tnt"] = new(Use.Trap, 7),
        ["magichest"] = new(Use.Trap, 7, sturdy),
        ["golden_apple"] = new(Use.Trap, 6, sturdy),
        ["vortex_hopper"] = new(Use.Trap, 3),
        ["punchton"] = new(Use.Guard, 5, sturdy),
        ["tnt"] = new(Use.Bomb, 8),
        ["black_hole_bomb"] = new(Use.Bomb, 5),
        ["soul_furnace"] = new(Use.Burner, 2),
        ["spike_block"] = new(Use.Spikes, 5),
        ["gravity_pad"] = new(Use.Pad, 6, [.. small, .. Enemies("ghast")]),
        ["hellfire"] = new(Use.Torch, 6),
        ["thunder_drum"] = new(Use.Drum, 5),
        ["dream_silk"] = new(Use.Silk, 3),
        ["stone_shield"] = new(Use.Cover, 3),
        ["giant_bowl"] = new(Use.Cover, 2),
        ["necrotombstone"] = new(Use.Grave, 4),
        ["gunpowder_barrel"] = new(Use.Barrel, 4),
        ["beacon"] = new(Use.Beacon, 3),
        ["wooden_fan"] = new(Use.Gust, 3),
        ["elastic_cloud"] = new(Use.Spring, 4),
        ["jeweled_pagoda"] = new(Use.Sweep, 4),
        ["cursed_candle"] = new(Use.Bait, 5),
        ["diamond_spikes"] = new(Use.Spikes, 5),
        ["firework_dispenser"] = new(Use.Sky, 5, Enemies("ghast", "anubisand", "zombie_cloud", "undead_flying_object")),
        ["stone_eye"] = new(Use.Gaze, 6),
    };

    public static Craft? Find(NamespaceID card) => known.GetValueOrDefault(card.Path);

    public bool Helps(LevelEngine level, IEnumerable<NamespaceID> enemies) => Against.Length == 0 || enemies.Any(Against.Contains);

    private static NamespaceID[] Enemies(params string[] names) => [.. names.Select(VanillaEnemyID.Get)];
}
