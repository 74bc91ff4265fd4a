using Lumo.Platform.Scenes;

namespace Lumo.Levels.Parts;

/// <summary>The base of the parts: each lies in the level's scene, beside its controller.</summary>
public abstract class LevelControllerPart : Component, ILevelControllerPart
{
    /// <summary>The scene names it.</summary>
    public NamespaceID? id;

    [Platform.Templates.NotAuthored]
    public LevelController Controller { get; set; } = null!;

    public NamespaceID ID => id ?? throw new InvalidOperationException($"\"{Object.Path}\" has no id.");

    protected MainManager Main => MainManager.Instance;
    protected LevelEngine Level => Controller.GetEngine();
    protected ILevelUI UI => Controller.GetUI();
    protected GlobalGame Game => Controller.Game;

    public virtual void Init(LevelController controller) => Controller = controller;

    public virtual void AddEngineCallbacks(LevelEngine level)
    {
    }

    public virtual void RemoveEngineCallbacks(LevelEngine level)
    {
    }

    public virtual void PostLevelStart()
    {
    }

    public virtual void UpdateLogic()
    {
    }

    public virtual void UpdateFrame(float deltaTime, float simulationSpeed)
    {
    }

    public virtual void PostLevelLoad()
    {
    }

    public SerializableLevelControllerPart ToSerializable() => GetSerializable();

    public virtual void LoadFromSerializable(SerializableLevelControllerPart seri)
    {
    }

    protected abstract SerializableLevelControllerPart GetSerializable();
}
