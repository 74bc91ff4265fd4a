namespace Lumo.Models.Components;

/// <summary>Sets a shader value that is four numbers.</summary>
public abstract class ShaderVector4Setter : ShaderPropertySetter<Vector4>
{
    /// <summary>Nothing is set while it is empty.</summary>
    protected abstract string Name { get; }

    protected override void SetProperty(Vector4 value)
    {
        if (string.IsNullOrEmpty(Name))
            return;
        Element?.SetVector(Name, value);
        Element?.ApplyShaderProperties();
    }

    protected override Vector4 GetDefaultValue() => Vector4.Zero;
}
