namespace Lumo.Platform.Pointers;

/// <summary>A circle; it grows with the larger scale of its object and never becomes an ellipse.</summary>
public sealed class CircleCollider : SceneCollider
{
    public float Radius { get; set; } = 0.5f;

    public override Rect Bounds => new(ToScene(Offset) - new Vector2(SceneRadius, SceneRadius), new(SceneRadius * 2, SceneRadius * 2));

    public override Vector2 ClosestPoint(Vector2 point)
    {
        var centre = ToScene(Offset);
        var away = point - centre;
        return away.Magnitude <= SceneRadius ? point : centre + away.Normalized * SceneRadius;
    }

    private float SceneRadius
    {
        get
        {
            var place = Object.WorldMatrix;
            return Radius * Math.Max(new Vector2(place.M11, place.M12).Magnitude, new Vector2(place.M21, place.M22).Magnitude);
        }
    }
}
