namespace Lumo.Models.Components;

/// <summary>Sets a shader value that is one number.</summary>
public abstract class ShaderFloatSetter(string name) : ShaderPropertySetter<float>
{
    protected override void SetProperty(float value)
    {
        Element?.SetFloat(name, value);
        Element?.ApplyShaderProperties();
    }

    protected override float GetDefaultValue() => 0;
}
