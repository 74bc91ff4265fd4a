namespace Lumo.Engine.Collisions;

/// <summary>Orders the candidates of a check by the moment in which the checked collider reached them.</summary>
public sealed class ColliderComparer(float precision = 1) : IComparer<BuiltinCollisionCollider>
{
    private BuiltinCollisionCollider? collider;
    private Vector3 prevPosition;
    private int check;

    /// <summary>Sets the checked collider and forgets the times of the last one.</summary>
    public void SetCollider(BuiltinCollisionCollider value)
    {
        collider = value;
        prevPosition = value.Entity.PreviousPosition;
        check++;
    }

    /// <summary>By time, then the older entity first, then by name, then the older collider first.</summary>
    public int Compare(BuiltinCollisionCollider? x, BuiltinCollisionCollider? y)
    {
        ArgumentNullException.ThrowIfNull(x);
        ArgumentNullException.ThrowIfNull(y);
        var order = GetCollisionTime(x).CompareTo(GetCollisionTime(y));
        if (order == 0)
            order = x.Entity.ID.CompareTo(y.Entity.ID);
        if (order == 0)
            order = string.CompareOrdinal(x.Name, y.Name);
        return order != 0 ? order : x.Order.CompareTo(y.Order);
    }

    /// <summary>When the checked collider reached the target: negative for one it began in, infinite for one it did not reach.</summary>
    public float GetCollisionTime(BuiltinCollisionCollider target)
    {
        if (collider is null)
            throw new NullReferenceException("Collider of a ColliderComparer is not set before comparing.");
        ref var cache = ref target.CollisionTimeCache;
        if (cache.Comparer != this || cache.Check != check)
        {
            if (!collider.GetCollisionTime(prevPosition, target, precision, out var time))
                time = float.PositiveInfinity;
            cache = new CollisionTime(this, check, time);
        }
        return cache.Time;
    }

    /// <summary>A time kept on the target for as long as the same check runs.</summary>
    internal readonly record struct CollisionTime(ColliderComparer? Comparer, int Check, float Time);
}
