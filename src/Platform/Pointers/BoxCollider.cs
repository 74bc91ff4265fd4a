/*
 * Works out the rectangle's four corners in the scene afresh from the object's world matrix for
 * both Bounds and ClosestPoint, so a change to the object, Size or Offset counts at the next call.
 */
namespace Lumo.Platform.Pointers;

/// <summary>A rectangle that turns with its object.</summary>
public sealed class BoxCollider : SceneCollider
{
    public Vector2 Size { get; set; } = Vector2.One;

    public override Rect Bounds
    {
        get
        {
            Span<Vector2> corners = stackalloc Vector2[4];
            Fill(corners);
            return BoundsOf(corners);
        }
    }

    public override Vector2 ClosestPoint(Vector2 point)
    {
        Span<Vector2> corners = stackalloc Vector2[4];
        Fill(corners);
        return ClosestPoint(corners, point);
    }

    private void Fill(Span<Vector2> corners)
    {
        var place = Object.WorldMatrix;
        var half = Size / 2;
        // The corners go round the outline, so neighbours in the span share an edge.
        corners[0] = ToScene(place, Offset - half);
        corners[1] = ToScene(place, Offset + new Vector2(half.X, -half.Y));
        corners[2] = ToScene(place, Offset + half);
        corners[3] = ToScene(place, Offset + new Vector2(-half.X, half.Y));
    }
}
