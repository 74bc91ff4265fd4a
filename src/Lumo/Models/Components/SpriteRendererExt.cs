using Lumo.Platform.Rendering;

namespace Lumo.Models.Components;

/// <summary>Lets the parts of models show pictures as the player wants them.</summary>
internal static class SpriteRendererExt
{
    /// <summary>Shows a picture with the renderer that was given, or with the one beside the component.</summary>
    public static void Show(ref SpriteRenderer? renderer, ModelComponent beside, Sprite? sprite)
    {
        if (Find(ref renderer, beside) is { } shown)
            shown.Sprite = ModelComponent.Main is { } main ? main.GetFinalSprite(sprite) : sprite;
    }

    public static SpriteRenderer? Find(ref SpriteRenderer? renderer, ModelComponent beside) =>
        renderer = renderer.Exists() ? renderer : beside.Object.Get<SpriteRenderer>();
}
