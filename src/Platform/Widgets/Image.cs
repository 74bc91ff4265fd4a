using Lumo.Platform.Graphics;
using Lumo.Platform.Rendering;

namespace Lumo.Platform.Widgets;

/// <summary>A picture that fills its box; one with margins keeps them. Without a picture it is a plain rectangle.</summary>
public sealed class Image : Graphic
{
    public Sprite? Sprite { get; set; }

    /// <summary>Shows no more than a part of the picture, from one side or round the centre.</summary>
    public FillMode? Fill { get; set; }

    /// <summary>How much of it, 0 to 1.</summary>
    public float FillAmount { get; set; } = 1;

    /// <summary>Keeps the picture's proportions inside of the box.</summary>
    public bool KeepAspect { get; set; }

    /// <summary>Whether the middle of a picture with margins is drawn.</summary>
    public bool FillCentre { get; set; } = true;

    /// <summary>Gives the box the picture's own size.</summary>
    public void TakeSpriteSize()
    {
        if (Sprite is not null)
            Box.Size = Sprite.Size;
    }

    public override void Draw(RenderContext context)
    {
        var sprite = Sprite ?? context.Batch.White;
        var area = KeepAspect && Sprite is not null ? Inside(Box.Area, Sprite.Size) : Box.Area;
        if (Special is { } special)
            context.Batch.DrawSpecial(sprite, Object.WorldMatrix, WidgetStyle, area, special);
        else if (Fill is { } mode)
            context.Batch.DrawFilled(sprite, Object.WorldMatrix, WidgetStyle, area, mode, FillAmount);
        else if (sprite.Border != Vector4.Zero)
            context.Batch.DrawSliced(sprite, Object.WorldMatrix, WidgetStyle, area, 1, FillCentre);
        else
            context.Batch.Draw(sprite, Object.WorldMatrix, WidgetStyle, area);
    }

    private static Rect Inside(in Rect area, Vector2 size)
    {
        var scale = Math.Min(area.Width / size.X, area.Height / size.Y);
        return new(area.Center - size * (scale / 2), size * scale);
    }
}
