using Lumo.Platform.Scenes;

namespace Lumo.Models.Components;

/// <summary>A part of a model's template that turns what the rules tell the model into something that is seen.</summary>
public abstract class ModelComponent : Component, IModelComponent
{
    private const float SCALE = 0.01f;

    /// <summary>None until the model wakes its parts.</summary>
    public Model? Model { get; private set; }

    public static MainManager Main => MainManager.Instance;

    private static ILevelViewOwner? Level => Main?.GameUpdater?.Level as ILevelViewOwner;
    private static float LawnToTransScale => Level?.LawnToTransScale ?? SCALE;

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
    public static Vector3 Lawn2TransPosition(Vector3 position) =>
        new Vector3(position.X, position.Y + position.Z, position.Z) * LawnToTransScale + GetOrigin();

    public static Vector3 Trans2LawnPosition(Vector3 position)
    {
        position -= GetOrigin();
        return new Vector3(position.X, position.Y - position.Z, position.Z) / LawnToTransScale;
    }

    public static Vector3 Lawn2TransScale(Vector3 size) => size * LawnToTransScale;
    public static Vector3 Trans2LawnScale(Vector3 size) => size / LawnToTransScale;

    private static Vector3 GetOrigin() => Level?.LawnToTrans(Vector3.Zero) ?? Vector3.Zero;
}
