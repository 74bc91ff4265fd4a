using Lumo.Platform.Graphics;
using Lumo.Platform.Pointers;
using Lumo.Platform.Templates;

namespace Lumo.Platform.Widgets;

/// <summary>A value between two others, set by dragging along its box.</summary>
public sealed class Slider : Control, IPointerBeginDragHandler, IPointerDragHandler, IPointerEndDragHandler
{
    // As it was asked for: the ends may be set later.
    private float wanted;
    private float value;
    private float minimum;
    private float maximum = 1;
    private bool wholeNumbers;
    private bool isReversed;
    private float valueBefore;
    private ScrollView? scrolled;

    public float Minimum
    {
        get => minimum;
        set
        {
            minimum = value;
            SetSilently(wanted);
        }
    }

    public float Maximum
    {
        get => maximum;
        set
        {
            maximum = value;
            SetSilently(wanted);
        }
    }

    public bool WholeNumbers
    {
        get => wholeNumbers;
        set
        {
            wholeNumbers = value;
            SetSilently(wanted);
        }
    }

    /// <summary>Setting it tells <see cref="OnValueChanged"/>, if it changes.</summary>
    public float Value
    {
        get => value;
        set => Set(value, true);
    }

    /// <summary>How far along it lies, 0 to 1.</summary>
    [NotAuthored]
    public float Share
    {
        get => maximum > minimum ? (value - minimum) / (maximum - minimum) : 0;
        set => Set(minimum + Math.Clamp(value, 0, 1) * (maximum - minimum), true);
    }

    /// <summary>Runs from the bottom up.</summary>
    public bool IsVertical { get; set; }

    /// <summary>Runs the other way.</summary>
    public bool IsReversed
    {
        get => isReversed;
        set
        {
            isReversed = value;
            ShowValue();
        }
    }

    /// <summary>Grows with the value: its far anchor lies there, or it shows so much of a picture that can fill up.</summary>
    public Box? Fill { get; set; }

    /// <summary>Lies at the value with its anchors.</summary>
    public Box? Knob { get; set; }

    /// <summary>What the knob shows at rest, and while it is held.</summary>
    public List<Sprite> KnobSprites { get; set; } = [];

    public Action<float>? OnValueChanged { get; set; }

    /// <summary>Told the value when the player lets go.</summary>
    public Action<float>? OnRelease { get; set; }

    /// <summary>Sets the value without telling anybody.</summary>
    public void SetSilently(float newValue) => Set(newValue, false);

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        if (!IsPressed)
            return;
        valueBefore = value;
        ShowHeld();
        Follow(pointer);
    }

    public override void OnPointerUp(PointerEvent pointer)
    {
        var wasPressed = IsPressed;
        base.OnPointerUp(pointer);
        if (!wasPressed || IsPressed)
            return;
        ShowHeld();
        OnRelease?.Invoke(value);
    }

    public void OnPointerBeginDrag(PointerEvent pointer)
    {
        var way = pointer.Position - pointer.PressPosition;
        var isAcross = IsVertical ? MathF.Abs(way.X) > MathF.Abs(way.Y) : MathF.Abs(way.Y) > MathF.Abs(way.X);
        if (!IsPressed || !pointer.IsTouch || !isAcross)
            return;
        // A finger that moves across it means the page.
        scrolled = Object.GetInParents<ScrollView>();
        if (scrolled is null)
            return;
        Value = valueBefore;
        scrolled.OnPointerBeginDrag(pointer);
    }

    public void OnPointerDrag(PointerEvent pointer)
    {
        if (scrolled is not null)
            scrolled.OnPointerDrag(pointer);
        else if (IsPressed && !pointer.IsMouseButNotLeft)
            Follow(pointer);
    }

    public void OnPointerEndDrag(PointerEvent pointer)
    {
        scrolled?.OnPointerEndDrag(pointer);
        scrolled = null;
    }

    protected override void OnCreate() => ShowValue();

    private void Set(float newValue, bool tell)
    {
        wanted = newValue;
        newValue = Math.Clamp(wholeNumbers ? MathF.Round(newValue) : newValue, minimum, Math.Max(minimum, maximum));
        var isNew = newValue != value;
        value = newValue;
        ShowValue();
        if (isNew && tell)
            OnValueChanged?.Invoke(value);
    }

    private void Follow(PointerEvent pointer)
    {
        // The knob's way: the room that its anchors have.
        if ((Knob?.Object.Parent?.Get<Box>() ?? Object.Get<Box>()) is not { Canvas: { } canvas } way)
            return;
        var point = way.Object.ToLocal(new(canvas.ScreenToScene(pointer.Position), way.Object.Depth));
        var area = way.Area;
        var share = IsVertical ? (point.Y - area.Y) / Math.Max(1e-3f, area.Height) : (point.X - area.X) / Math.Max(1e-3f, area.Width);
        Share = isReversed ? 1 - share : share;
    }

    private void ShowValue()
    {
        var share = Share;
        var place = isReversed ? 1 - share : share;
        if (Fill is not null)
        {
            var picture = Fill.Object.Get<Image>() is { Fill: not null } image ? image : null;
            picture?.FillAmount = share;
            var (low, high) = picture is not null ? (0, 1) : isReversed ? (place, 1f) : (0f, place);
            Fill.Anchors = IsVertical ? Fill.Anchors with { Y = low, W = high } : Fill.Anchors with { X = low, Z = high };
        }
        if (Knob is not null)
            Knob.Anchors = IsVertical ? new(Knob.Anchors.X, place, Knob.Anchors.Z, place) : new(place, Knob.Anchors.Y, place, Knob.Anchors.W);
    }

    private void ShowHeld()
    {
        if (KnobSprites.Count > 1 && Knob?.Object.Get<Image>() is { } image)
            image.Sprite = KnobSprites[IsPressed ? 1 : 0];
    }
}
