namespace Lumo.Models.Components;

/// <summary>Sets any shader value of four numbers.</summary>
public sealed class ShaderVectorSetter : ShaderVector4Setter
{
    public string propertyName = string.Empty;
    public Vector4 value;

    protected override string Name => propertyName;
    protected override Vector4 GetCurrentValue() => value;
}
