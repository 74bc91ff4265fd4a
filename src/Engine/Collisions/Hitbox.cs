namespace Lumo.Engine.Collisions;

/// <summary>A box that follows an entity.</summary>
public abstract class Hitbox(Entity entity)
{
    private Bounds cache;
    private Vector3 cacheOffset;

    public Entity Entity { get; } = entity;

    /// <summary>The size before the entity's scale.</summary>
    public abstract Vector3 GetSize();

    /// <summary>Where the entity's position lies in the box, in parts of its size.</summary>
    public abstract Vector3 GetPivot();

    /// <summary>The offset before the entity's scale.</summary>
    public abstract Vector3 GetOffset();

    /// <summary>Computes the box anew after its size, pivot or offset, or the entity's scale have changed.</summary>
    public void ReevaluateBounds()
    {
        var scale = EngineEntityProps.GetFinalScale(Entity);
        var size = Vector3.Scale(GetSize(), scale);
        cacheOffset = Vector3.Scale(GetOffset(), scale);
        var center = cacheOffset + Vector3.Scale(size, new Vector3(0.5f, 0.5f, 0.5f) - GetPivot());
        cache = new Bounds(center, new Vector3(MathF.Abs(size.X), MathF.Abs(size.Y), MathF.Abs(size.Z)) * 0.5f);
    }

    public Bounds GetBounds() => new(cache.Center + Entity.Position, cache.Extents);
    public Vector3 GetBoundsCenter() => cache.Center + Entity.Position;
    public Vector3 GetBoundsSize() => cache.Extents * 2;
    public Bounds GetLocalBounds() => cache;
    public Vector3 GetLocalCenter() => cache.Center;
    public Vector3 GetLocalOffset() => cacheOffset;
    public Vector3 GetPosition() => Entity.Position + cacheOffset;

    public bool IsInBox(Vector3 center, Vector3 size) =>
        Geometry.IntersectsOptimized(GetBounds(), new Bounds(center, size * 0.5f));

    public bool IsInSphere(Vector3 center, float radius) =>
        Geometry.CollideBetweenCubeAndSphere(GetBounds(), center, radius);

    public bool IsInCapsule(Vector3 pos1, Vector3 pos2, float radius) =>
        Geometry.CollideBetweenCubeAndCapsule(new Capsule(pos1, pos2, radius), GetBounds());

    public bool Intersects(Hitbox other) => Geometry.IntersectsOptimized(GetBounds(), other.GetBounds());

    /// <summary>Whether this box, moved by an offset, meets the other one, and the way from its centre to the other's.</summary>
    public bool DoCollision(Hitbox other, Vector3 offset, out Vector3 seperation)
    {
        var moved = new Bounds(cache.Center + Entity.Position + offset, cache.Extents);
        var target = other.GetBounds();
        var meets = Geometry.IntersectsOptimized(moved, target);
        seperation = meets ? target.Center - moved.Center : Vector3.Zero;
        return meets;
    }
}
