/*
 * Writes its colour to the element's colour offset and applies it at once; the default is clear,
 * which adds nothing.
 */
namespace Lumo.Models.Components;

/// <summary>Adds a colour to a picture.</summary>
public sealed class ColorOffsetSetter : ShaderPropertySetter<Color>
{
    public Color color;

    protected override void SetProperty(Color value)
    {
        Element?.SetColor(ShaderProperties.COLOR_OFFSET, value);
        Element?.ApplyShaderProperties();
    }

    protected override Color GetDefaultValue() => Color.Clear;
    protected override Color GetCurrentValue() => color;
}
