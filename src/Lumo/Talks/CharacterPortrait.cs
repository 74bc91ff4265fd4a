using Lumo.Platform.Rendering;
using Lumo.View.Talks;

namespace Lumo.Talks;

/// <summary>A portrait in one picture, made anew only when it changes.</summary>
public sealed class CharacterPortrait(CharacterPortraitComponent component, SceneRenderer? renderer) : IDisposable
{
    private Texture? texture;
    private Sprite? sprite;

    /// <summary>Smaller than it was drawn, to save memory.</summary>
    public float TextureScale { get; set; } = 1;

    /// <summary>Nothing before it shows somebody, and nothing without a screen.</summary>
    public Sprite? GetSprite()
    {
        if (texture is not null)
            sprite ??= new Sprite(component.Object.Name, texture, new Rect(0, 0, texture.Width, texture.Height), new Vector2(0.5f, 0.5f));
        return sprite;
    }

    public void ChangeVariant(CharacterPortraitViewData data)
    {
        component.ChangeVariant(data);
        if (renderer is null)
        {
            // Else it would stand in the scene itself.
            component.Object.Active = false;
            return;
        }
        var device = renderer.Context.Device;
        using var target = device.CreateTarget(Scale(data.width), Scale(data.height));
        component.Render(renderer, target);
        texture?.Dispose();
        texture = device.CreateTexture(target.Read());
        sprite = null;
    }

    public void Dispose()
    {
        texture?.Dispose();
        texture = null;
        sprite = null;
        component.Object.Destroy();
    }

    private int Scale(int size) => Math.Max(1, (int)MathF.Ceiling(TextureScale * size));
}
