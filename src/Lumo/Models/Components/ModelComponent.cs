using Lumo.Platform.Rendering;

namespace Lumo.Models.Components;

/// <summary>A part of a model's template that turns what the rules tell the model into something that is seen.</summary>
public abstract class ModelComponent : GameComponent, IModelComponent
{
    /// <summary>None until the model wakes its parts.</summary>
    public Model? Model { get; private set; }

    public void SetModel(Model model) => Model = model;
    public bool IsEnabled() => Enabled && !IsDestroyed;

    public virtual void Init()
    {
    }

    public virtual void UpdateLogic()
    {
    }

    public virtual void UpdateFrame(float deltaTime)
    {
    }

    public virtual void OnPropertySet(string name, object? value)
    {
    }

    public virtual void OnTrigger(string name)
    {
    }

    public virtual void SaveToSerializable(SerializableModelData saved)
    {
    }

    public virtual void LoadFromSerializable(SerializableModelData saved)
    {
    }

    /// <summary>Where a point of the lawn lies in the scene. What is further back is drawn higher.</summary>
    public static Vector3 Lawn2TransPosition(Vector3 position) => Main.LevelManager.LawnToTrans(position);
    public static Vector3 Trans2LawnPosition(Vector3 position) => Main.LevelManager.TransToLawn(position);
    public static Vector3 Lawn2TransScale(Vector3 size) => size * Main.LevelManager.LawnToTransScale;
    public static Vector3 Trans2LawnScale(Vector3 size) => size * Main.LevelManager.TransToLawnScale;

    /// <summary>Shows a picture as the player wants it. Models can be looked at without a game.</summary>
    protected void Show(ref SpriteRenderer? renderer, Sprite? sprite) => Find(ref renderer)?.Sprite = Main is { } main ? main.GetFinalSprite(sprite) : sprite;

    /// <summary>The renderer that was given, or the one beside the component.</summary>
    protected SpriteRenderer? Find(ref SpriteRenderer? renderer) => renderer = renderer.Exists() ? renderer : Object.Get<SpriteRenderer>();
}
