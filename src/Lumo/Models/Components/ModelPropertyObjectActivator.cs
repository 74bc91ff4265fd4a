namespace Lumo.Models.Components;

/// <summary>Wakes its own object and puts it to sleep. Models drive their sleeping parts, too.</summary>
public abstract class ModelPropertyObjectActivator : ModelComponent
{
    protected abstract bool GetActive();

    public override void UpdateFrame(float deltaTime) => Object.Active = GetActive();
}
