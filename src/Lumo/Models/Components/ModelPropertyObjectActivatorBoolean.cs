namespace Lumo.Models.Components;

/// <summary>Shows something while a property is true, or while it is not.</summary>
public sealed class ModelPropertyObjectActivatorBoolean : ModelPropertyObjectActivator
{
    public string propertyName = string.Empty;
    public bool whenFalse;

    protected override bool GetActive() => (Model?.GetProperty<bool>(propertyName) ?? false) != whenFalse;
}
