using Lumo.Platform.Input;
using Touch = Lumo.Platform.Input.Touch;
using TouchPhase = Lumo.Platform.Input.TouchPhase;

namespace Lumo.View.Widgets;

public partial class PanZoomController
{
    private float initialDistance;
    private Vector3 initialScale;
    private Vector2 initialMidpoint;
    private Vector3 initialPosition;

    private void Pinch(IReadOnlyList<Touch> touches)
    {
        if (touches.Count != 2)
            return;
        Touch first = touches[0], second = touches[1];
        var distance = Vector2.Distance(first.Position, second.Position);
        var midpoint = (first.Position + second.Position) / 2;
        if (second.Phase == TouchPhase.Began)
            (initialDistance, initialScale, initialMidpoint, initialPosition) = (distance, Object.LocalScale, midpoint, Object.LocalPosition);
        // Fingers that began on the same spot say nothing about a scale.
        if (initialDistance <= 0 || (first.Phase != TouchPhase.Moved && second.Phase != TouchPhase.Moved))
            return;
        var factor = distance / initialDistance;
        Object.LocalScale = new(Math.Clamp(initialScale.X * factor, minZoom, maxZoom), Math.Clamp(initialScale.Y * factor, minZoom, maxZoom), 1);
        MoveTo(initialPosition + new Vector3((midpoint - initialMidpoint) / Object.LocalScale.X, 0));
    }
}
