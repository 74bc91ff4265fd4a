namespace Lumo.Platform.Pointers;

/// <summary>A shape of any corners that does not cross itself.</summary>
public sealed class PolygonCollider : SceneCollider
{
    private Vector2[] placed = [];

    /// <summary>The corners round the offset, in order.</summary>
    public List<Vector2> Points { get; set; } = [];

    public override Rect Bounds => BoundsOf(Corners());

    public override Vector2 ClosestPoint(Vector2 point) => ClosestPoint(Corners(), point);

    private ReadOnlySpan<Vector2> Corners()
    {
        if (placed.Length < Points.Count)
            placed = new Vector2[Points.Count];
        var place = Object.WorldMatrix;
        for (var i = 0; i < Points.Count; i++)
            placed[i] = ToScene(place, Offset + Points[i]);
        return placed.AsSpan(0, Points.Count);
    }
}
