namespace Lumo.Metas;

/// <summary>A stage as its document describes it.</summary>
public sealed partial class StageMeta
{
    public required string ID { get; init; }
    public required string Name { get; init; }
    public int DayNumber { get; private init; }
    /// <summary>
    /// Its kind, one of <see cref="StageTypes"/>, as maps and lists show it. Of those without a class, only "normal" and "endless" ones can be made.
    /// </summary>
    public required string Type { get; init; }
    public XMLConditionList? UnlockConditions { get; private init; }
    public float StartEnergy { get; private init; }
    public NamespaceID? MusicID { get; private init; }
    /// <summary>Whether the player chooses blueprints first.</summary>
    public bool NeedBlueprints { get; private init; }

    public bool NoStartTalkMusic { get; private set; }
    public StageMetaTalk[] Talks { get; private set; } = [];

    public string ModelPreset { get; private set; } = "default";
    public NamespaceID? ClearPickupModel { get; private set; }
    public NamespaceID? ClearPickupContentID { get; private set; }
    public bool DropsTrophy { get; private set; }
    public NamespaceID? EndNote { get; private set; }
    public LevelCameraPosition StartCameraPosition { get; private set; }
    public string StartTransition { get; private set; } = string.Empty;

    public int TotalFlags { get; private set; } = 1;
    public float SpawnPointsPower { get; private set; } = 1;
    public float SpawnPointsMultiplier { get; private set; } = 1;
    public float SpawnPointsAddition { get; private set; }
    /// <summary>Which enemies come. A place without a name stays empty, so an item may be missing.</summary>
    public NamespaceID[]? Spawns { get; private set; }
    public ConveyorPoolEntry[]? ConveyorPool { get; private set; }

    /// <summary>These are in seconds.</summary>
    public float FirstWaveTime { get; private set; }
    public float EndlessFirstWaveTime { get; private set; }
    public float MaxWaveTime { get; private set; }
    public float AdvanceWaveTime { get; private set; }
    /// <summary>The next wave comes early when the enemies have only this share of their health left.</summary>
    public float AdvanceHealthPercent { get; private set; }

    /// <summary>The values by full property name.</summary>
    public required IReadOnlyDictionary<string, object?> Properties { get; init; }
}
