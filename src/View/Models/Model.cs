using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;
using Lumo.Platform.Templates;

namespace Lumo.View.Models;

/// <summary>
/// What is seen of something in the game. It never moves by itself: its owner updates it once in each tick and once in each frame, and the
/// rules reach it only through its interface.
/// </summary>
public abstract partial class Model : Component
{
    private readonly PropertyDictionaryString propertyDict = new();
    private readonly List<IModelComponent> modelComponents = [];
    private NamespaceID? id;
    private Camera? eventCamera;
    private RandomGenerator rng = new(0);
    private ModelParentInterface? modelInterface;
    private int destroyTimeout;

    /// <summary>Ticks for which it stays when its parent removes it.</summary>
    public int destroyDelay;

    /// <summary>What happens when it begins to go, such as a last animation.</summary>
    public SceneCall? onDelayedDestroy;

    /// <summary>At the end of each frame's update, with the time that passed.</summary>
    public event Action<float>? OnUpdateFrame;

    /// <summary>All that it draws and moves.</summary>
    public abstract ModelGroup GraphicGroup { get; }

    /// <summary>Finds its parts when its template is made, so that nobody searches for them in the game.</summary>
    protected virtual void UpdateElements()
    {
    }

    /// <param name="seed">Of all chance in its look; with 0 it looks different each time.</param>
    public virtual void Init(NamespaceID? id, Camera? camera, int seed)
    {
        this.id = id;
        rng = new RandomGenerator(seed != 0 ? seed : DrawSeed());
        eventCamera = camera;
        InitModel();
    }

    public virtual void InitModel()
    {
        modelComponents.Clear();
        Object.GetAllInChildren(modelComponents, true);
        foreach (var component in modelComponents)
        {
            component.SetModel(this);
            component.Init();
        }
        modelInterface = new ModelParentInterface(this);
    }

    public NamespaceID? GetID() => id;
    public Camera? GetCamera() => eventCamera;
    public RandomGenerator GetRNG() => rng;
    public ModelParentInterface? GetParentModelInterface() => modelInterface;

    public T? GetProperty<T>(PropertyKeyString key) => propertyDict.GetProperty<T>(key);

    public void SetProperty(PropertyKeyString key, object? value)
    {
        propertyDict.SetProperty(key, value);
        foreach (var component in modelComponents)
            component.OnPropertySet(key, value);
    }

    public void TriggerModel(PropertyKeyString key)
    {
        foreach (var component in modelComponents)
            component.OnTrigger(key);
    }

    /// <summary>One tick of the battle.</summary>
    public void UpdateFixed()
    {
        DropDestroyedComponents();
        foreach (var component in modelComponents)
        {
            if (component.IsEnabled())
                component.UpdateLogic();
        }
        DropDestroyedChildren();
        foreach (var child in childModels)
            child.UpdateFixed();
        if (destroyTimeout > 0 && --destroyTimeout == 0)
            DestroyModel();
    }

    /// <summary>One drawn frame; hidden models sleep through it.</summary>
    public void UpdateFrame(float deltaTime)
    {
        if (!Object.IsActive)
            return;
        DropDestroyedComponents();
        foreach (var component in modelComponents)
        {
            if (component.IsEnabled())
                component.UpdateFrame(deltaTime);
        }
        DropDestroyedChildren();
        foreach (var child in childModels)
            child.UpdateFrame(deltaTime);
        OnUpdateFrame?.Invoke(deltaTime);
    }

    /// <summary>Lets it go after so many ticks.</summary>
    public void DestroyDelayed(int frames)
    {
        destroyTimeout = frames;
        onDelayedDestroy?.Invoke(Object);
    }

    public bool IsDestroying() => destroyTimeout > 0;
    public void DestroyModel() => Object.Destroy();

    protected override void OnAuthored() => UpdateElements();

    private static int DrawSeed() => Guid.NewGuid().GetHashCode();
    private void DropDestroyedComponents() => modelComponents.RemoveAll(static component => component.IsDestroyed);
}
