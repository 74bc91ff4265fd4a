using Lumo.Platform.Pointers;
using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;

namespace Lumo.Platform.Widgets;

/// <summary>
/// Holds widgets and lays them out. One that fills the screen counts in units of its resolution, whatever the window's size:
/// the larger the window, the larger everything is. Without a camera it has one of its own, above the scene's.
/// </summary>
public sealed class Canvas : Component, ICameraSpace, IPointerRaycaster
{
    private const float OWN_CAMERA_DEPTH = 10;

    private readonly List<Box> boxes = [];
    private Camera? ownCamera;

    public CanvasMode Mode { get; set; }

    /// <summary>Shows it, and turns places on the screen into places on it.</summary>
    public Camera? Camera { get; set; }

    /// <summary>The window that everything is made for. In others at least so much has room.</summary>
    public Vector2 Resolution { get; set; } = new(1280, 720);

    /// <summary>The player's own enlargement.</summary>
    public float Scale { get; set; } = 1;

    public int BlockingMask { get; set; } = ~0;

    /// <summary>Pixels of the screen for each unit.</summary>
    public float ScaleFactor { get; private set; } = 1;

    public Box Box => Object.Get<Box>() ?? Object.Add(new Box());

    /// <summary>The outermost canvas, which lays out this one too.</summary>
    public Canvas Root
    {
        get
        {
            var root = this;
            for (var above = Object.Parent; above is not null; above = above.Parent)
                root = above.Get<Canvas>() ?? root;
            return root;
        }
    }

    /// <summary>The camera through which its widgets are seen and touched.</summary>
    public Camera? EventCamera => Root is var root && root != this ? root.EventCamera : Camera ?? ownCamera;

    Camera? ICameraSpace.Camera => Mode == CanvasMode.Screen && Root == this ? EventCamera : null;

    /// <summary>The point of the scene, on the canvas, that is shown at a place on the screen.</summary>
    public Vector2 ScreenToScene(Vector2 pixel) => EventCamera?.View.ScreenToWorld(pixel) ?? pixel;

    /// <summary>Lays out everything now, as happens at the end of each frame.</summary>
    public void Arrange()
    {
        if (Root is var root && root != this)
        {
            root.Arrange();
            return;
        }
        if (Mode == CanvasMode.Screen && EventCamera is { } camera)
            Cover(camera);
        boxes.Clear();
        Box? none = null;
        _ = Box;
        Collect(Object, null, false, ref none);
        // Widths that hang on heights take a second look.
        for (var pass = 0; pass < 2 && !ArrangeBoxes(); pass++)
        {
        }
        foreach (var box in boxes)
        {
            box.ScrollView?.Place();
            box.Inherit();
        }
    }

    public void Raycast(PointerEvent pointer, List<PointerHit> hits)
    {
        if (Root != this || EventCamera is not { } camera || !camera.View.Pixels.Contains(pointer.Position))
            return;
        var point = camera.View.ScreenToWorld(pointer.Position);
        for (var i = boxes.Count - 1; i >= 0; i--)
        {
            var box = boxes[i];
            if (box is { IsTouchable: true, IsActiveAndEnabled: true, Graphic: { IsTarget: true, IsActiveAndEnabled: true } }
                && (box.Clip is not { } clip || clip.Contains(point)) && box.Contains(point))
                hits.Add(new(box.Object, this, camera, point, pointer.Position));
        }
    }

    protected override void OnEnable()
    {
        Tree.Share<PointerSystem>().Add(this);
        if (Mode == CanvasMode.Screen && Camera is null && Root == this)
            ownCamera = Object.Get<Camera>() ?? Object.Add(new Camera { DrawsScene = false, Depth = OWN_CAMERA_DEPTH });
    }

    protected override void OnDisable() => Tree.Share<PointerSystem>().Remove(this);

    protected override void OnArrange()
    {
        if (Root == this)
            Arrange();
    }

    private void Cover(Camera camera)
    {
        var view = camera.View;
        if (view.Pixels.Width < 1 || view.Pixels.Height < 1)
            return;
        ScaleFactor = Math.Min(view.Pixels.Width / Resolution.X, view.Pixels.Height / Resolution.Y) * Scale;
        var unit = ScaleFactor / view.Density;
        if (Object.LocalScale != new Vector3(unit, unit, unit))
            Object.LocalScale = new(unit, unit, unit);
        if (camera.Object != Object)
        {
            Object.Position = new(view.Center, Object.Depth);
            Object.Angles = new(0, 0, view.Rotation);
        }
        Box.Fill(view.Pixels.Size / ScaleFactor);
        Box.Pivot = new(0.5f, 0.5f);
    }

    private void Collect(SceneObject thing, Box? above, bool isDirect, ref Box? lastSibling)
    {
        if (!thing.Active)
            return;
        var own = thing.Get<Box>();
        if (own is not null)
        {
            own.Enter(above, isDirect, ref lastSibling);
            boxes.Add(own);
            above = own;
        }
        Box? last = null;
        foreach (var child in thing.ChildSpan)
            Collect(child, above, own is not null, ref last);
    }

    private bool ArrangeBoxes()
    {
        var isSettled = true;
        for (var axis = 0; axis < 2; axis++)
        {
            for (var i = boxes.Count - 1; i >= 0; i--)
                boxes[i].Measure(axis);
            foreach (var box in boxes)
                isSettled &= box.Settle(axis);
        }
        return isSettled;
    }
}
