namespace Lumo.Platform.Pointers;

/// <summary>All active colliders of a tree: Tree.Share&lt;ColliderSpace&gt;().</summary>
public sealed class ColliderSpace
{
    internal List<SceneCollider> Colliders { get; } = [];

    /// <summary>
    /// Adds to a list all colliders that a circle round a point touches, or that hold the point itself. The mask has a bit for
    /// each layer that counts, and the filter decides on each hit.
    /// </summary>
    public void Find(Vector2 point, float radius, List<SceneCollider> found, int layers = ~0, Func<SceneCollider, bool>? filter = null)
    {
        foreach (var collider in Colliders)
        {
            if ((layers >> collider.Layer & 1) != 0 && collider.Touches(point, Math.Max(0, radius)) && (filter is null || filter(collider)))
                found.Add(collider);
        }
    }
}
