namespace Lumo.View.Models.Saving;

/// <summary>The shader values that a renderer shows.</summary>
public sealed class SerializableRendererElement : SerializableGraphicElement
{
    public Dictionary<string, float>? floatProperties;
    public Dictionary<string, int>? intProperties;
    public Dictionary<string, Color>? colorProperties;
    public Dictionary<string, Vector4>? vectorProperties;
}
