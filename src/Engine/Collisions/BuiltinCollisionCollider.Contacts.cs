using System.Runtime.InteropServices;

namespace Lumo.Engine.Collisions;

public sealed partial class BuiltinCollisionCollider
{
    // Most colliders never meet anything.
    private List<EntityCollision>? collisionList;
    private EntityCollision? spare;

    internal bool HasCollisions => collisionList is { Count: > 0 };

    /// <summary>Appends the contacts this collider has, oldest first.</summary>
    public void GetCollisions(List<EntityCollision> collisions)
    {
        if (collisionList is not null)
            collisions.AddRange(collisionList);
    }

    /// <summary>Tests one candidate of a check and reports the contact, if there is one, to the entity.</summary>
    public void DoCollision(BuiltinCollisionCollider other, Vector3 offset)
    {
        if (!hitbox.DoCollision(other.hitbox, offset, out var seperation))
            return;
        var known = FindCollision(other);
        var collision = known ?? CreateCollision(other);
        collision.Seperation = seperation;
        if (!CallPreCollision(collision))
        {
            if (known is null)
                Spare(collision);
            return;
        }
        if (known is null)
            (collisionList ??= []).Add(collision);
        CallPostCollision(collision, known is null ? EntityCollisionHelper.STATE_ENTER : EntityCollisionHelper.STATE_STAY);
        collision.Checked = true;
    }

    /// <summary>Ends a check: contacts that it has not confirmed are reported as ended.</summary>
    public void ExitCollision()
    {
        var allGoOn = true;
        foreach (var collision in CollectionsMarshal.AsSpan(collisionList))
            allGoOn &= collision.Checked;
        if (!allGoOn)
            EndUncheckedCollisions(collisionList!);
        foreach (var collision in CollectionsMarshal.AsSpan(collisionList))
            collision.Checked = false;
    }

    /// <summary>When, in parts of its last move, this collider reached the target. False when it did not.</summary>
    /// <param name="prevPosition">Where the entity stood before the move.</param>
    /// <param name="precision">Centres are compared in steps of 1 / precision.</param>
    public bool GetCollisionTime(Vector3 prevPosition, Bounds target, float precision, out float time)
    {
        var start = Quantize(prevPosition + hitbox.GetLocalCenter(), precision);
        var end = Quantize(hitbox.GetBoundsCenter(), precision);
        var box = target with { Center = Quantize(target.Center, precision) };
        return Geometry.CalculateAABBCollisionTime(start, end, hitbox.GetBoundsSize(), box, out time);
    }

    public bool GetCollisionTime(Vector3 prevPosition, BuiltinCollisionCollider target, float precision, out float time) =>
        GetCollisionTime(prevPosition, target.hitbox.GetBounds(), precision, out time);

    private static Vector3 Quantize(Vector3 v, float precision) =>
        new Vector3(MathF.Floor(v.X * precision), MathF.Floor(v.Y * precision), MathF.Floor(v.Z * precision)) / precision;

    private bool CallPreCollision(EntityCollision collision) => Entity.PreCollision(collision);
    private void CallPostCollision(EntityCollision collision, int state) => Entity.PostCollision(collision, state);

    private void EndUncheckedCollisions(List<EntityCollision> collisions)
    {
        using (ListPool<EntityCollision>.Rent(out var exitBuffer))
        {
            exitBuffer.AddRange(collisions);
            foreach (var collision in exitBuffer)
            {
                if (collision.Checked)
                    continue;
                CallPostCollision(collision, EntityCollisionHelper.STATE_EXIT);
                collisions.Remove(collision);
                Spare(collision);
            }
        }
    }

    private EntityCollision? FindCollision(BuiltinCollisionCollider other)
    {
        foreach (var collision in CollectionsMarshal.AsSpan(collisionList))
        {
            if (ReferenceEquals(collision.OtherCollider, other))
                return collision;
        }
        return null;
    }

    // It must not keep in memory what it has met: most of that is gone soon.
    private void Spare(EntityCollision collision)
    {
        collision.OtherCollider = null!;
        spare = collision;
    }

    // Contacts come and go, and a vetoed one is asked for again in every tick it lasts.
    private EntityCollision CreateCollision(BuiltinCollisionCollider other)
    {
        if (spare is not { } collision)
            return new EntityCollision(this, other);
        spare = null;
        collision.OtherCollider = other;
        return collision;
    }
}
