using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Widgets;

/// <summary>The frame rate in a corner of the screen.</summary>
public sealed class FPSDisplayer : Component
{
    public Box? rectTransform;
    public Label? fpsText;

    public void SetActive(bool active) => Object.Active = active;

    /// <param name="corner">0 for left or bottom, 1 for right or top.</param>
    public void SetCorner(Vector2 corner) => (rectTransform!.Pivot, rectTransform.Anchor, rectTransform.Position) = (corner, corner, Vector2.Zero);

    public void SetFPS(string text) => fpsText!.Text = text;
}
