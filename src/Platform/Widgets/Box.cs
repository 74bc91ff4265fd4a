using Lumo.Platform.Scenes;
using Lumo.Platform.Templates;

namespace Lumo.Platform.Widgets;

/// <summary>
/// The rectangle of a widget. Its anchors hold on to its parent's rectangle: with both at one point it keeps its size and its
/// distance from there, with anchors apart it stretches along. The object's place ("at") is the distance of its pivot from
/// the anchors.
/// </summary>
public sealed partial class Box : Component
{
    private static readonly Vector4 middle = new(0.5f, 0.5f, 0.5f, 0.5f);

    /// <summary>Where the anchors put the pivot in the parent when it was last laid out.</summary>
    [Authored] private Vector2 anchorPoint;

    private Rect? area;

    /// <summary>Left, bottom, right and top as shares of the parent's rectangle.</summary>
    public Vector4 Anchors { get; set; } = middle;

    /// <summary>Both anchors at one point.</summary>
    public Vector2 Anchor
    {
        get => new(Anchors.X, Anchors.Y);
        set => Anchors = new(value.X, value.Y, value.X, value.Y);
    }

    /// <summary>The point of the rectangle that lies on the object, as a share of it.</summary>
    public Vector2 Pivot { get; set; } = new(0.5f, 0.5f);

    /// <summary>Width and height; where it stretches, how much larger it is than the room between its anchors.</summary>
    public Vector2 Size { get; set; } = new(100, 100);

    /// <summary>The distance of the pivot from the anchors.</summary>
    [NotAuthored]
    public Vector2 Position
    {
        get => Object.LocalPosition.XY - anchorPoint;
        set => MoveTo(anchorPoint + value);
    }

    /// <summary>The rectangle round the object's own origin, as it was last laid out.</summary>
    public Rect Area => area ?? new(-Size.X * Pivot.X, -Size.Y * Pivot.Y, Size.X, Size.Y);

    public float Width => Area.Width;
    public float Height => Area.Height;

    /// <summary>How visible the groups above leave it.</summary>
    public float Opacity { get; internal set; } = 1;

    /// <summary>What masks above leave of the scene for it; null without any.</summary>
    public Rect? Clip { get; internal set; }

    /// <summary>The canvas that lays it out; null outside of any.</summary>
    public Canvas? Canvas => Object.GetInParents<Canvas>()?.Root;

    /// <summary>The upright rectangle of the scene that it covers.</summary>
    public Rect SceneArea => Cover(Area, Object.WorldMatrix);

    /// <summary>Lays out its whole canvas now, for those who cannot wait for the end of the frame.</summary>
    public void Rebuild() => Canvas?.Arrange();

    /// <summary>Whether a point of the scene lies on it.</summary>
    public bool Contains(Vector2 scenePoint) => Area.Contains(Object.ToLocal(new Vector3(scenePoint, Object.Depth)).XY);

    /// <summary>The upright rectangle round an area that was moved, turned or scaled.</summary>
    internal static Rect Cover(in Rect area, in Matrix3x2 place)
    {
        float halfWidth = area.Width / 2, halfHeight = area.Height / 2, x = area.X + halfWidth, y = area.Y + halfHeight;
        float centreX = x * place.M11 + y * place.M21 + place.M31, centreY = x * place.M12 + y * place.M22 + place.M32;
        float reachX = Math.Abs(halfWidth * place.M11) + Math.Abs(halfHeight * place.M21);
        float reachY = Math.Abs(halfWidth * place.M12) + Math.Abs(halfHeight * place.M22);
        return new(centreX - reachX, centreY - reachY, reachX * 2, reachY * 2);
    }

    protected override void OnMovedToParent(bool keptPlace)
    {
        var outer = Object.Parent?.Get<Box>();
        if (keptPlace)
            anchorPoint = new(PointOfAnchors(0, outer), PointOfAnchors(1, outer));
    }

    private void MoveTo(Vector2 point)
    {
        if (Object.LocalPosition.XY != point)
            Object.LocalPosition = new(point, Object.LocalPosition.Z);
    }
}
