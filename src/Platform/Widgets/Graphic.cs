using Lumo.Platform.Graphics;
using Lumo.Platform.Rendering;

namespace Lumo.Platform.Widgets;

/// <summary>What a widget shows in its box.</summary>
public abstract class Graphic : Renderer
{
    private const float BLEACHING = 0.2f;

    private Box? box;

    protected Graphic() => Light = LightMode.Unlit;

    /// <summary>Whether pointers are stopped by it.</summary>
    public bool IsTarget { get; set; } = true;

    /// <summary>1 as it is, 0 for black, up to 2 for white.</summary>
    public float Brightness { get; set; } = 1;

    /// <summary>How much of it fades while its control cannot be used.</summary>
    public float Fading { get; set; }

    /// <summary>What the control that it belongs to adds to its grey and its brightness.</summary>
    internal (float Grey, float Glow) State { get; set; }

    public Box Box => box ??= Object.Get<Box>() ?? Object.Add(new Box());

    public override Rect? Clip => Box.Clip;

    /// <summary>How far it may reach beyond its box, in units.</summary>
    protected virtual float Reach => 0;

    /// <summary>Its colours with those of the groups it lies in.</summary>
    protected SpriteStyle WidgetStyle => StyleOf(Tint);

    /// <summary>The same in another colour, for what has several.</summary>
    protected SpriteStyle StyleOf(Color color)
    {
        var style = Style;
        var (grey, bright) = (Grey + State.Grey, Brightness + State.Glow + State.Grey * BLEACHING);
        style.Tint = Shade(color);
        if (grey > 0)
            style.Grey = grey;
        if (bright > 1)
            style.Offset = new(bright - 1, bright - 1, bright - 1);
        return style;
    }

    /// <summary>A colour as dark and as visible as the widget is now.</summary>
    protected Color Shade(Color color)
    {
        var dark = Math.Clamp(Brightness + State.Glow, 0, 1);
        return new(color.R * dark, color.G * dark, color.B * dark, color.A * Box.Opacity * (1 - State.Grey * Fading));
    }

    public override bool IsVisible(in Rect view)
    {
        if (Box.Opacity <= 0 || Tint.A <= 0)
            return false;
        var area = Box.Area;
        var shown = Box.Cover(new(area.X - Reach, area.Y - Reach, area.Width + Reach * 2, area.Height + Reach * 2), Object.WorldMatrix);
        return Overlap(shown, view) && (Box.Clip is not { } clip || Overlap(shown, clip));
    }

    protected override void OnCreate() => _ = Box;

    private static bool Overlap(in Rect a, in Rect b) => a.XMax > b.X && a.X < b.XMax && a.YMax > b.Y && a.Y < b.YMax;
}
