using Lumo.Platform.Graphics;
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Levels;

/// <summary>How far the waves have come, or how much life a boss has left.</summary>
public sealed class ProgressBar : Component
{
    public LayoutItem? layoutElement;
    public ElementList? flags;
    public Image? foregroundImage;
    public Image? backgroundImage;
    public Image? barImage;
    public Image? iconImage;
    public Box? barRegion;
    public Slider? slider;
    public Label? barText;

    private Vector2? textPosition;

    public void SetProgress(float progress) => slider!.SetSilently(progress);
    public void SetProgressText(string text) => barText!.Text = text;

    /// <summary>Has a flag for each, raised so far.</summary>
    public void SetBannerProgresses(float[] progresses) =>
        flags!.updateList(progresses.Length, (i, item) => item.Get<ProgressBarBanner>()!.SetRiseProgress(progresses[i]));

    public void UpdateTemplate(ProgressBarTemplateViewData viewData)
    {
        layoutElement!.Minimum = viewData.size;
        backgroundImage!.Sprite = viewData.backgroundSprite;
        SetOptional(foregroundImage!, viewData.foregroundSprite);
        barImage!.Sprite = viewData.barSprite;
        barImage.Fill = viewData.barMode != ProgressBarMode.Filled ? null : viewData.fromLeft ? FillMode.FromLeft : FillMode.FromRight;
        SetOptional(iconImage!, viewData.iconSprite);
        slider!.IsReversed = !viewData.fromLeft;
        var (left, bottom, right, top) = (viewData.padding.X, viewData.padding.Y, viewData.padding.Z, viewData.padding.W);
        barRegion!.Position = new Vector2(left - right, bottom - top) * 0.5f;
        barRegion.Size = new(-left - right, -bottom - top);
        // From where the text lay first, so that many bosses do not push it away.
        barText!.Box.Position = (textPosition ??= barText.Box.Position) + viewData.textOffset;
    }

    private static void SetOptional(Image image, Sprite? sprite) => (image.Sprite, image.Enabled) = (sprite, sprite is not null);
}
