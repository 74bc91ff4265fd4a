namespace Lumo.Logic.Saves;

/// <summary>The saved form of <see cref="ModSaveData"/>.</summary>
public abstract class SerializableModSaveData
{
    public int version;
    public string? spaceName;
    public SerializableUserStats? stats;
    public SerializableEndlessRecord[]? endlessRecords;
    public SerializableLevelDifficultyRecord[]? levelDifficultyRecords;
    public string[]? unlocks;
    /// <summary>Out of use, but older files have it.</summary>
    public object[]? mapPresetConfigs;
}
