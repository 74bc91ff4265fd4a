using Lumo.Platform.Templates;

namespace Lumo.Levels.Parts;

/// <summary>
/// The base of the parts: each lies in the level's scene, beside its controller, and stands in the list of <see cref="LevelController.SetUp"/>.
/// </summary>
public abstract class LevelControllerPart : GameComponent, ILevelControllerPart
{
    /// <summary>For parts that keep a record of their own in a saved level. The scene names it.</summary>
    public NamespaceID? id;

    [NotAuthored]
    public LevelController Controller { get; set; } = null!;

    public NamespaceID? ID => id;

    protected LevelEngine Level => Controller.GetEngine();
    protected LevelUI UI => Controller.ui!;
    protected LevelUIPreset Preset => Controller.GetUIPreset();
    protected GlobalGame Game => Main.Game;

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

    public SerializableLevelControllerPart? ToSerializable() => GetSerializable();

    public virtual void LoadFromSerializable(SerializableLevelControllerPart seri)
    {
    }

    protected virtual SerializableLevelControllerPart? GetSerializable() => null;
}
