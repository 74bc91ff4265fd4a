/*
 * Fills a card's renderers and label from view data, then scales the icon to its room. Parts that
 * are not assigned are skipped.
 */
using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;
using Lumo.View.Blueprints;

namespace Lumo.Models.Components;

/// <summary>A blueprint's card that lies on the lawn.</summary>
public sealed class BlueprintSprite : Component
{
    public SceneObject? iconRoot;
    public SpriteRenderer? iconRenderer;
    public SpriteRenderer? iconCommandBlockRenderer;
    public SceneObject? triggerCostRoot;
    public Label? costText;

    /// <summary>The room for the icon, in pixels.</summary>
    public Vector2 iconSpriteSize = new(64, 64);
    public SpriteRenderer? standaloneBackground;
    public SpriteRenderer? mobileBackground;
    public SpriteRenderer? mobileFrameTop;
    public SpriteRenderer? mobileFrameBottom;

    /// <summary>Keeps the icon's proportions.</summary>
    public bool lockAspect = true;

    public void UpdateView(BlueprintViewData viewData)
    {
        costText?.Text = viewData.cost ?? string.Empty;
        triggerCostRoot?.Active = viewData.triggerActive;
        standaloneBackground?.Sprite = viewData.standaloneBackground;
        mobileBackground?.Sprite = viewData.mobileBackground;
        mobileFrameTop?.Sprite = viewData.mobileFrameTop;
        mobileFrameBottom?.Sprite = viewData.mobileFrameBottom;
        // Both renderers get the same icon, but at most one is enabled: the command block one if
        // the icon is to be grey, otherwise the plain one.
        Show(iconRenderer, viewData.icon, !viewData.iconGrayscale);
        Show(iconCommandBlockRenderer, viewData.icon, viewData.iconGrayscale);
        // Has to follow Show, because the size is read from the sprite that iconRenderer was just
        // given. That sprite is set even when the renderer is disabled, so grey icons are scaled
        // too.
        UpdateIcon();
    }

    private void UpdateIcon()
    {
        if (iconRenderer?.Sprite is not { } icon || iconRoot is null)
            return;
        // An icon of 128 by 64 in a room of 64 by 64 gives 0.5 and 1. With lockAspect the smaller
        // one, 0.5, is used for all axes, so the icon fits without being stretched.
        var scale = new Vector3(iconSpriteSize.X / icon.Size.X, iconSpriteSize.Y / icon.Size.Y, 0);
        var least = MathF.Min(scale.X, scale.Y);
        iconRoot.LocalScale = lockAspect ? new Vector3(least, least, least) : scale;
    }

    private static void Show(SpriteRenderer? renderer, Sprite? icon, bool isShown)
    {
        if (renderer is null)
            return;
        renderer.Sprite = icon;
        renderer.Enabled = isShown && icon is not null;
    }
}
