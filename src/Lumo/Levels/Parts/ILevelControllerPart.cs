namespace Lumo.Levels.Parts;

/// <summary>A piece of the level's screen that follows the level on its own.</summary>
public interface ILevelControllerPart
{
    void Init(LevelController controller);
    void AddEngineCallbacks(LevelEngine level);
    void RemoveEngineCallbacks(LevelEngine level);
    void PostLevelStart();

    /// <summary>With each tick of the battle.</summary>
    void UpdateLogic();

    /// <param name="simulationSpeed">How fast the level runs; 0 while it is paused.</param>
    void UpdateFrame(float deltaTime, float simulationSpeed);
    void PostLevelLoad();

    /// <summary>What a saved level keeps of it; nothing for a part without an <see cref="ID"/>.</summary>
    SerializableLevelControllerPart? ToSerializable();
    void LoadFromSerializable(SerializableLevelControllerPart seri);

    /// <summary>Under which it is saved.</summary>
    NamespaceID? ID { get; }
}
