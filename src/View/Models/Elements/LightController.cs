/*
 * Keeps a lamp's range and colour and makes its picture flicker. The range scales this component's
 * object, while the flicker scales the renderer's object anew in each frame. Only range and colour
 * are saved.
 */
using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;

namespace Lumo.View.Models.Elements;

/// <summary>A lamp that flickers a little.</summary>
public sealed class LightController : Component
{
    public SpriteRenderer? lightRenderer;
    public float shakeRange = 0.05f;

    private Vector2 scale = Vector2.One;
    private Color color = Color.White;

    public void SetRange(Vector2 range)
    {
        scale = range;
        Object.LocalScale = new(range.X, range.Y, 0);
    }

    public void SetColor(Color value)
    {
        color = value;
        lightRenderer?.Color = value;
    }

    public void UpdateLight()
    {
        // The random number from 0 to 1 is spread to -1 to 1, so a shakeRange of 0.05 gives sizes
        // from 0.95 to 1.05.
        var size = 1 + (Random.Shared.NextSingle() * 2 - 1) * shakeRange;
        lightRenderer?.Object.LocalScale = new(size, size, 0);
    }

    public SerializableLightController ToSerializable() => new() { scale = scale, color = color };

    public void LoadFromSerializable(SerializableLightController? saved)
    {
        // Without saved data the lamp keeps its present range and colour.
        if (saved is null)
            return;
        SetRange(saved.scale);
        SetColor(saved.color);
    }

    protected override void OnFrame(float deltaTime) => UpdateLight();
}
