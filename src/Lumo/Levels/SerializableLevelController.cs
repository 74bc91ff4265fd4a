using MongoDB.Bson.Serialization.Attributes;

namespace Lumo.Levels;

/// <summary>A level that was left half-way, with all that is seen and heard of it.</summary>
[BsonIgnoreExtraElements]
public sealed class SerializableLevelController
{
    public SerializableRNG? rng;
    public float levelProgress;
    public float[]? bannerProgresses;
    public float bossHealth;
    public float bossMaxHealth;
    public NamespaceID? bossProgressBarStyle;

    /// <summary>The bar shows the bosses.</summary>
    public bool progressBarMode;
    public NamespaceID? musicID;
    public float musicTime;
    public float musicVolume;
    public float musicTrackWeight;
    public bool energyActive;
    public bool blueprintsActive;
    public bool pickaxeActive;
    public bool starshardActive;
    public bool triggerActive;
    public SerializableLevelControllerPart?[]? parts;
    public int maxCryTime;
    public FrameTimer? cryTimer;
    public float twinkleTime;
    public SerializableEntityController?[]? entities;
    public SerializableModelData? model;

    /// <summary>Older levels kept their scenery here. It is no longer read.</summary>
    public SerializableAreaModelData? areaModel;
    public SerializableLevel? level;
    public SerializableLevelUIPreset? uiPreset;
    public SerializableGridController?[]? grids;
}
