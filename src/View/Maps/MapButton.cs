/*
 * Draws a stage button and reports clicks on it. The pointer handlers each change one of two
 * flags, pointer over the button and pointer held, and hand the other on unchanged to
 * UpdatePressed, which stores both and drives the animator. Pointers that MapElementButton.IsFirst
 * rejects change neither flag. The border has two states, default and custom, which SetCustom
 * switches.
 */
using Lumo.Platform.Animation;
using Lumo.Platform.Graphics;
using Lumo.Platform.Pointers;
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Maps;

/// <summary>A stage on a map.</summary>
public sealed class MapButton : Control, IPointerClickHandler
{
    private bool isPointerEnter;
    private bool isPointerDown;

    public Image buttonRenderer = null!;
    public Label buttonText = null!;
    public SceneObject defaultBorder = null!;
    public SceneObject customBorder = null!;
    public Image borderBack = null!;
    public Image borderBottom = null!;
    public Image borderOverlay = null!;

    public event Action? OnClick;

    public void SetColor(Color color) => buttonRenderer.Color = color;
    public void SetText(string text) => buttonText.Text = text;

    /// <summary>Shows what difficulty the stage was beaten at.</summary>
    public void SetBorderSprite(Sprite? back, Sprite? bottom, Sprite? overlay)
    {
        // The sprites are replaced as a set, so a null clears that part instead of keeping the
        // sprite of an earlier call.
        SetCustom(true);
        (borderBack.Sprite, borderBottom.Sprite, borderOverlay.Sprite) = (back, bottom, overlay);
    }

    public void SetBorderSpriteToDefault() => SetCustom(false);

    public override void OnPointerEnter(PointerEvent pointer)
    {
        base.OnPointerEnter(pointer);
        if (MapElementButton.IsFirst(pointer))
            UpdatePressed(true, isPointerDown);
    }

    public override void OnPointerExit(PointerEvent pointer)
    {
        base.OnPointerExit(pointer);
        if (MapElementButton.IsFirst(pointer))
            UpdatePressed(false, isPointerDown);
    }

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        // Only pressing asks for IsInteractable; exit and release do not, so a button disabled
        // while it is held still gets its flags cleared.
        if (MapElementButton.IsFirst(pointer) && IsInteractable)
            UpdatePressed(isPointerEnter, true);
    }

    public override void OnPointerUp(PointerEvent pointer)
    {
        base.OnPointerUp(pointer);
        if (MapElementButton.IsFirst(pointer))
            UpdatePressed(isPointerEnter, false);
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (!MapElementButton.IsFirst(pointer) || !IsInteractable)
            return;
        // The held flag is cleared before the event, so subscribers find the button already
        // released.
        UpdatePressed(isPointerEnter, false);
        OnClick?.Invoke();
    }

    private void UpdatePressed(bool enter, bool down)
    {
        (isPointerEnter, isPointerDown) = (enter, down);
        // Pressed needs both flags: pressing inside gives true, sliding out while holding gives
        // false, and sliding back in gives true again without a new press.
        Object.Get<Animator>()?.SetBool("Pressed", enter && down);
    }

    private void SetCustom(bool custom) => (customBorder.Active, borderOverlay.Object.Active, defaultBorder.Active) = (custom, custom, !custom);
}
