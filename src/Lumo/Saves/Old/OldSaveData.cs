namespace Lumo.Saves.Old;

/// <summary>What one player had reached. What could not be read is missing.</summary>
public sealed record OldSaveData(OldSaveDataMain? main, OldSaveDataAchievements? achievements, OldSaveDataEndless? endless);
