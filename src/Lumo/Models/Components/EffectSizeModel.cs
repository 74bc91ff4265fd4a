namespace Lumo.Models.Components;

/// <summary>Fits particles to the size of an effect.</summary>
public abstract class EffectSizeModel : ModelComponent
{
    /// <summary>In scene units.</summary>
    protected Vector3 Size => Lawn2TransScale(Model?.GetProperty<Vector3>("Size") ?? Vector3.Zero);

    /// <summary>True once, for as long as the model lives, through saves too.</summary>
    protected bool TakeFirst(string property)
    {
        if (Model is null || Model.GetProperty<bool>(property))
            return false;
        Model.SetProperty(property, true);
        return true;
    }
}
