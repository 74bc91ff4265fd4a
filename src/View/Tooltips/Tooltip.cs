using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Tooltips;

/// <summary>The one box that tells about what the pointer is on.</summary>
public sealed class Tooltip : Component
{
    /// <summary>What must stay on the screen; the tooltip's own box where nothing is named.</summary>
    public Box? rootTransform;
    public Label? nameText;
    public Label? errorText;
    public Label? descriptionText;

    private readonly List<Canvas> canvasListCache = [];

    public void Show() => Object.Active = true;
    public void Hide() => Object.Active = false;

    public void SetContent(TooltipContent content)
    {
        SetText(nameText, content.name);
        SetText(errorText, content.error);
        SetText(descriptionText, content.description);
        // Its size must be right before it is placed.
        OwnBox.Rebuild();
    }

    public void SetPosition(TooltipPosition position)
    {
        var box = OwnBox;
        box.Pivot = position.pivot;
        Object.Position = new(position.position, 0);
        if (UIHelper.GetRootCanvasNonAlloc(box, canvasListCache) is { } canvas)
            UIHelper.LimitInsideScreen(box, canvas.Box, (rootTransform ?? box).Area.Size);
    }

    private Box OwnBox => Object.Get<Box>()!;

    private static void SetText(Label? label, string? text)
    {
        if (label is null)
            return;
        label.Text = text ?? "";
        label.Object.Active = label.Text.Length > 0;
    }
}
