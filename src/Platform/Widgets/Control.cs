using Lumo.Platform.Pointers;
using Lumo.Platform.Scenes;
using Lumo.Platform.Templates;

namespace Lumo.Platform.Widgets;

/// <summary>
/// A widget that the player uses. It answers the pointer by itself: brighter under it, sinking while pressed, grey when it
/// cannot be used.
/// </summary>
public abstract class Control : Component, IPointerEnterHandler, IPointerExitHandler, IPointerDownHandler, IPointerUpHandler
{
    private const float ANSWER_SPEED = 14;
    private const float HOVERING = 0.08f;
    private const float DISABLED = 0.75f;

    private readonly List<Graphic> graphics = [];
    private float glow;
    private float sunk;
    private bool isGrey;

    /// <summary>Its own switch; the groups round it have theirs.</summary>
    public bool Interactable { get; set; } = true;

    /// <summary>What shows how it feels: this and all below it. The control's own object where nothing is named.</summary>
    public SceneObject? Face { get; set; }

    /// <summary>How far its face sinks when it is pressed, in units.</summary>
    public float Sinking { get; set; }

    public bool IsInteractable => Interactable && WidgetGroup.Allow(Object);

    [NotAuthored]
    public bool IsHovered { get; private set; }

    /// <summary>Whether the left button or a finger holds it.</summary>
    [NotAuthored]
    public bool IsPressed { get; private set; }

    public virtual void OnPointerEnter(PointerEvent pointer) => IsHovered = !pointer.IsTouch;
    public virtual void OnPointerExit(PointerEvent pointer) => IsHovered = false;

    public virtual void OnPointerDown(PointerEvent pointer) => IsPressed = !pointer.IsMouseButNotLeft && IsInteractable;

    public virtual void OnPointerUp(PointerEvent pointer)
    {
        if (!pointer.IsMouseButNotLeft)
            IsPressed = false;
    }

    protected override void OnDisable()
    {
        (IsHovered, IsPressed) = (false, false);
        Sink(0);
    }

    protected override void OnLateFrame(float deltaTime)
    {
        var canUse = IsInteractable;
        // The interface lives on while the game's time stands still.
        var step = Math.Min(1, Tree.UnscaledDeltaTime * ANSWER_SPEED);
        var wanted = canUse && IsHovered && !IsPressed ? HOVERING : 0;
        var next = Math.Abs(wanted - glow) < 0.002f ? wanted : glow + (wanted - glow) * step;
        if (next != glow || isGrey == canUse)
            Show(next, !canUse);
        Sink(IsPressed ? Sinking : sunk * (1 - step) is var rest && rest < 0.1f ? 0 : rest);
    }

    private void Show(float newGlow, bool newGrey)
    {
        (Face ?? Object).GetAllInChildren(graphics, true);
        foreach (var graphic in graphics)
            graphic.State = (newGrey ? DISABLED : 0, newGlow);
        graphics.Clear();
        (glow, isGrey) = (newGlow, newGrey);
    }

    private void Sink(float depth)
    {
        if (depth == sunk || Face is null)
            return;
        Face.LocalPosition -= new Vector3(0, depth - sunk, 0);
        sunk = depth;
    }
}
