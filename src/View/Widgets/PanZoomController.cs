using Lumo.Platform.Input;
using Lumo.Platform.Pointers;
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Widgets;

/// <summary>Lets the player drag a large picture about, and look closer by wheel or with two fingers.</summary>
public partial class PanZoomController : Component, IPointerDragHandler, IPointerScrollHandler
{
    private const int LEFT_BUTTON = -1, FIRST_TOUCH = 0;
    private const float CLOSE_ENOUGH = 1e-10f;

    public float zoomSpeed = 0.1f;
    public float minZoom = 0.5f;
    public float maxZoom = 3;
    public float panSensitivity = 1;
    public bool smoothPan = true;
    public float smoothTime = 0.1f;

    /// <summary>What the picture is seen through; without one it may go anywhere.</summary>
    public Box? viewport;
    public bool enableConstraints = true;

    /// <summary>How far the picture's edges may come away from the viewport's.</summary>
    public float constraintPadding = 10;

    private Box rectTransform = null!;
    private Vector3 targetPosition;
    private Vector3 velocity;

    public void ResetView()
    {
        Object.LocalScale = Vector3.One;
        Object.LocalPosition = targetPosition = velocity = Vector3.Zero;
        ApplyMovementConstraints();
    }

    public virtual void OnPointerDrag(PointerEvent pointer)
    {
        if (pointer.PointerId is not (LEFT_BUTTON or FIRST_TOUCH))
            return;
        var step = ToParent(pointer.Position) - ToParent(pointer.Position - pointer.Delta);
        targetPosition += new Vector3(step * panSensitivity, 0);
        ApplyMovementConstraints();
    }

    public virtual void OnPointerScroll(PointerEvent pointer) => Zoom(pointer.Scroll.Y * zoomSpeed, pointer.Position);

    /// <summary>Looks closer by so much; what lies under the point of the screen stays there.</summary>
    public void Zoom(float increment, Vector2 screenPoint)
    {
        var point = ToParent(screenPoint);
        var before = Object.LocalScale;
        var scale = Math.Clamp(before.X + increment, minZoom, maxZoom);
        var place = Object.LocalPosition;
        Object.LocalScale = new(scale, scale, 1);
        MoveTo(new(point.X + scale / before.X * (place.X - point.X), point.Y + scale / before.Y * (place.Y - point.Y), place.Z / before.Z));
    }

    public void ApplyMovementConstraints()
    {
        if (enableConstraints)
            targetPosition = Constrain(targetPosition);
        // Nothing else would bring it there.
        if (!smoothPan)
            Object.LocalPosition = targetPosition;
    }

    protected override void OnCreate()
    {
        rectTransform = Object.Get<Box>() ?? Object.Add(new Box());
        ResetView();
    }

    protected override void OnFrame(float deltaTime)
    {
        Pinch(Tree.Share<PointerSystem>().Input.Touches);
        if (!smoothPan)
            return;
        if ((Object.LocalPosition - targetPosition).SqrMagnitude >= CLOSE_ENOUGH)
            Object.LocalPosition = Approach(Object.LocalPosition, deltaTime);
        ApplyMovementConstraints();
    }

    private void MoveTo(Vector3 position)
    {
        Object.LocalPosition = targetPosition = position;
        ApplyMovementConstraints();
    }

    // A spring that comes to rest without swinging back.
    private Vector3 Approach(Vector3 position, float time)
    {
        var speed = 2 / Math.Max(1e-4f, smoothTime);
        var away = position - targetPosition;
        var push = (velocity + away * speed) * time;
        var left = MathF.Exp(-speed * time);
        velocity = (velocity - push * speed) * left;
        return targetPosition + (away + push) * left;
    }

    private Vector3 Constrain(Vector3 position)
    {
        if (viewport is null)
            return position;
        Vector2 view = viewport.Area.Size, content = rectTransform.Area.Size * Object.LocalScale.X;
        return position with { X = Constrain(position.X, view.X, content.X), Y = Constrain(position.Y, view.Y, content.Y) };
    }

    private float Constrain(float value, float view, float content)
    {
        if (content < view)
            return 0;
        var edge = constraintPadding + (view - content) / 2;
        return value < edge ? edge : value > -edge ? -edge : value;
    }

    private Vector2 ToParent(Vector2 pixel)
    {
        if (UIHelper.GetRootCanvas(rectTransform) is not { } canvas)
            return Vector2.Zero;
        var point = new Vector3(canvas.ScreenToScene(pixel), Object.Depth);
        return (Object.Parent?.ToLocal(point) ?? point).XY;
    }
}
