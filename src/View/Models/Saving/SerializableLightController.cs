namespace Lumo.View.Models.Saving;

/// <summary>A lamp.</summary>
public sealed class SerializableLightController
{
    public Vector2 scale;
    public Color color;
}
