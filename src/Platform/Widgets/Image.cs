using Lumo.Platform.Graphics;
using Lumo.Platform.Rendering;

namespace Lumo.Platform.Widgets;

/// <summary>A picture that fills its box; one with margins keeps them. Without a picture it is a plain rectangle.</summary>
public sealed class Image : Graphic
{
    private Sprite? sprite;
    private float fillAmount = 1;
    private bool isCreated;

    public Sprite? Sprite
    {
        get => sprite;
        set
        {
            sprite = value;
            if (OwnSize && isCreated)
                TakeSpriteSize();
        }
    }

    /// <summary>Gives the box the picture's size, with the picture's joint on the object, as it was drawn.</summary>
    public bool OwnSize { get; set; }

    /// <summary>Shows no more than a part of the picture, from one side or round the centre.</summary>
    public FillMode? Fill { get; set; }

    /// <summary>How much of it, 0 to 1.</summary>
    public float FillAmount
    {
        get => fillAmount;
        set
        {
            fillAmount = value;
            ShowEdge();
        }
    }

    /// <summary>A line that stands where the filled part ends, and only while it ends inside of the picture.</summary>
    public Box? FillEdge { get; set; }

    /// <summary>Keeps the picture's proportions inside of the box.</summary>
    public bool KeepAspect { get; set; }

    /// <summary>Whether the middle of a picture with margins is drawn.</summary>
    public bool FillCentre { get; set; } = true;

    /// <summary>Does once what <see cref="OwnSize"/> does for every picture.</summary>
    public void TakeSpriteSize()
    {
        if (sprite is not null)
            (Box.Size, Box.Pivot) = (sprite.Size, new(sprite.Pivot.X / sprite.Size.X, sprite.Pivot.Y / sprite.Size.Y));
    }

    public override void Draw(RenderContext context)
    {
        var shown = sprite ?? context.Batch.White;
        var area = KeepAspect && sprite is not null ? Inside(Box.Area, sprite.Size) : Box.Area;
        if (area.Width < shown.Size.X / 2)
            shown.Texture?.ShowSmall();
        if (Special is { } special)
            context.Batch.DrawSpecial(shown, Object.WorldMatrix, WidgetStyle, area, special);
        else if (Fill is { } mode)
            context.Batch.DrawFilled(shown, Object.WorldMatrix, WidgetStyle, area, mode, FillAmount);
        else if (shown.Border != Vector4.Zero)
            context.Batch.DrawSliced(shown, Object.WorldMatrix, WidgetStyle, area, 1, FillCentre);
        else
            context.Batch.Draw(shown, Object.WorldMatrix, WidgetStyle, area);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        isCreated = true;
        if (OwnSize)
            TakeSpriteSize();
        ShowEdge();
    }

    private void ShowEdge()
    {
        if (FillEdge is not { } edge)
            return;
        edge.Object.Active = fillAmount is > 0 and < 1;
        var place = Fill is FillMode.FromTop or FillMode.FromRight ? 1 - fillAmount : fillAmount;
        edge.Anchors = Fill is FillMode.FromTop or FillMode.FromBottom
            ? edge.Anchors with { Y = place, W = place }
            : edge.Anchors with { X = place, Z = place };
    }

    private static Rect Inside(in Rect area, Vector2 size)
    {
        var scale = Math.Min(area.Width / size.X, area.Height / size.Y);
        return new(area.Center - size * (scale / 2), size * scale);
    }
}
