namespace Lumo.Engine.Levels;

/// <summary>Something whose presence the level counts. It runs its auras from its first count to its last.</summary>
public interface ILevelObject
{
    /// <summary>The entity that it is or belongs to.</summary>
    Entity? GetEntity();
    LevelEngine? GetLevel();
    bool Exists();

    /// <summary>What comes and goes with it.</summary>
    IEnumerable<ILevelObject> GetChildrenObjects();
    void OnAddToLevel(LevelEngine level);
    void OnRemoveFromLevel(LevelEngine level);
}
