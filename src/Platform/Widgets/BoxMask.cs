using Lumo.Platform.Scenes;

namespace Lumo.Platform.Widgets;

/// <summary>Cuts off what its children show beyond the edges of its box.</summary>
public sealed class BoxMask : Component
{
    /// <summary>How far inside the edges the cut lies: left, bottom, right, top.</summary>
    public Vector4 Padding { get; set; }

    internal Rect Cut(Box box)
    {
        var own = box.Area;
        var area = Box.Cover(
            new(own.X + Padding.X, own.Y + Padding.Y, own.Width - Padding.X - Padding.Z, own.Height - Padding.Y - Padding.W), box.Object.WorldMatrix);
        if (box.Clip is not { } outer)
            return area;
        float left = Math.Max(area.X, outer.X), bottom = Math.Max(area.Y, outer.Y);
        return Rect.FromMinMax(left, bottom, Math.Max(left, Math.Min(area.XMax, outer.XMax)), Math.Max(bottom, Math.Min(area.YMax, outer.YMax)));
    }
}
