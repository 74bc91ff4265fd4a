namespace Lumo.Models.Components;

/// <summary>Shows a part of a picture, round its middle.</summary>
public sealed class CircleFillSpriteSetter() : ShaderFloatSetter("_CircleFill")
{
    public float fill;

    protected override float GetCurrentValue() => fill;
}
