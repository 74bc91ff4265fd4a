/*
 * Packs three public numbers into the vector that the base class sets on the shader; the fourth is
 * zero.
 */
namespace Lumo.Models.Components;

/// <summary>Shifts the colours of a picture.</summary>
public sealed class HSVOffsetSetter : ShaderVector4Setter
{
    public float hue;
    public float saturation;
    public float value;

    protected override string Name => ShaderProperties.HSV_OFFSET;
    protected override Vector4 GetCurrentValue() => new(hue, saturation, value, 0);
}
