namespace Lumo.Models.Components;

/// <summary>Passes on to the animators, under the same name, what the rules tell the model.</summary>
public sealed class ModelPropertyAnimatorSetterBoolean : ModelComponent
{
    public string propertyName = string.Empty;

    public override void OnPropertySet(string name, object? value)
    {
        if (name == propertyName)
            Model?.SetAnimatorBool(name, value is true);
    }
}
