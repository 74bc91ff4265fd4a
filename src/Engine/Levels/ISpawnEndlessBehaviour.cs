namespace Lumo.Engine.Levels;

/// <summary>Whether endless stages may choose an enemy.</summary>
public interface ISpawnEndlessBehaviour
{
    bool CanAppearInEndless(SpawnDefinition definition, LevelEngine level);
}
