namespace Lumo.Logic.Saves;

/// <summary>The saved form of <see cref="LevelDifficultyRecord"/>.</summary>
public class SerializableLevelDifficultyRecord
{
    public string? id;
    public NamespaceID[]? difficulties;
}
