using System.Runtime.CompilerServices;

namespace Lumo.Foundation.Geometry;

/// <summary>Up to four points, the newest last.</summary>
public struct Simplex
{
    private Points points;

    public Simplex(params ReadOnlySpan<Vector3> points)
    {
        foreach (var point in points)
            Add(point);
    }

    public int Count { get; private set; }
    public readonly Vector3 this[int index] => points[index];

    /// <summary>Counted from the newest, which is 0.</summary>
    public readonly Vector3 Newest(int index) => points[Count - 1 - index];

    public void Add(Vector3 point) => points[Count++] = point;

    [InlineArray(4)]
    private struct Points
    {
        private Vector3 first;
    }
}
