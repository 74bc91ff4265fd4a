using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Tooltips;

/// <summary>Keeps floating boxes on the screen.</summary>
public static class UIHelper
{
    /// <summary>The outermost canvas that holds a box, or null.</summary>
    public static Canvas? GetRootCanvas(Box rect) => GetRootCanvasNonAlloc(rect, []);

    /// <summary>The same, with a list that is used again and again.</summary>
    public static Canvas? GetRootCanvasNonAlloc(Box rect, List<Canvas> listCache)
    {
        listCache.Clear();
        for (var above = rect.Object; above is not null; above = above.Parent)
        {
            if (above.Get<Canvas>() is { } canvas)
                listCache.Add(canvas);
        }
        return listCache.Count > 0 ? listCache[^1] : null;
    }

    public static Rect GetWorldRect(Box rect)
    {
        Vector3 min = rect.Object.ToScene(new(rect.Area.X, rect.Area.Y, 0)), max = rect.Object.ToScene(new(rect.Area.XMax, rect.Area.YMax, 0));
        return Rect.FromMinMax(min.X, min.Y, max.X, max.Y);
    }

    public static void LimitInsideScreen(Box target) => LimitInsideScreenNonAlloc(target, []);

    public static void LimitInsideScreenNonAlloc(Box target, List<Canvas> listCache)
    {
        if (GetRootCanvasNonAlloc(target, listCache) is { } canvas)
            LimitInsideScreen(target, canvas.Box);
    }

    public static void LimitInsideScreen(Box target, Box root) => LimitInsideScreen(target, root, target.Area.Size);

    /// <summary>Moves a box so that all of it lies on the screen.</summary>
    public static void LimitInsideScreen(Box target, Box root, Vector2 size)
    {
        var screen = GetWorldRect(root);
        Vector3 min = ToParent(target.Object, new(screen.X, screen.Y, 0)), max = ToParent(target.Object, new(screen.XMax, screen.YMax, 0));
        var place = target.Object.LocalPosition;
        target.Object.LocalPosition = place with
        {
            X = Limit(place.X, min.X + size.X * target.Pivot.X, max.X - size.X * (1 - target.Pivot.X)),
            Y = Limit(place.Y, min.Y + size.Y * target.Pivot.Y, max.Y - size.Y * (1 - target.Pivot.Y)),
        };
    }

    private static Vector3 ToParent(SceneObject thing, Vector3 point) => thing.Parent?.ToLocal(point) ?? point;

    // A box that is larger than the screen must not throw.
    private static float Limit(float value, float min, float max) => value < min ? min : value > max ? max : value;
}
