using Lumo.Platform.Scenes;

namespace Lumo.View.Levels;

/// <summary>What the player holds, at the tip of the pointer.</summary>
public sealed class HeldItem : Component
{
    public SceneObject? modelRoot;

    /// <summary>The mark of what is triggered as soon as it is placed.</summary>
    public SceneObject? triggerObj;

    /// <summary>The mark of what could be, and is not.</summary>
    public SceneObject? notTriggerObj;

    /// <summary>The mark of what is evoked as soon as it is placed.</summary>
    public SceneObject? imbuedObj;

    /// <summary>The mark of a place that does not take it.</summary>
    public SceneObject? refusedObj;

    private Model? model;

    public void SetModel(IModelBuilder builder)
    {
        GetModel()?.Object.DestroyNow();
        model = builder.Build(modelRoot!);
    }

    public Model? GetModel() => model.Exists() ? model : null;
    public void UpdateModelFixed() => GetModel()?.UpdateFixed();
    public void UpdateModelFrame(float deltaTime) => GetModel()?.UpdateFrame(deltaTime);
    public void SetModelSimulationSpeed(float speed) => GetModel()?.SetSimulationSpeed(speed);

    public void SetTrigger(bool visible, bool trigger)
    {
        triggerObj!.Active = visible && trigger;
        notTriggerObj!.Active = visible && !trigger;
    }

    public void SetImbued(bool imbued) => imbuedObj!.Active = imbued;
    public void SetRefused(bool refused) => refusedObj?.Active = refused;
}
