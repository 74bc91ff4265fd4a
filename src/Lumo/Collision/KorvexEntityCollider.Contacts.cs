/*
 * Turns the overlaps reported by the physics into enter, stay and exit calls on the entity.
 * OnTriggerStay gathers the wanted colliders in touchingColliders; Simulate, run after the step,
 * matches them with collisionList, the contacts known so far. Checked marks a contact as met in
 * this step and is taken back after the report, so a contact that is not confirmed next time
 * counts as left.
 */
using Lumo.Platform.Physics;

namespace Lumo.Collision;

public sealed partial class KorvexEntityCollider
{
    // The nearest first, and one of each entity at most.
    private readonly List<ColliderCache> touchingColliders = [];
    private readonly List<EntityCollision> collisionList = [];
    /// <summary>
    /// Simulate goes through this copy, because exits and handlers change collisionList.
    /// </summary>
    private readonly List<EntityCollision> collisionBuffer = [];

    /// <summary>Tells the entity what this collider meets, still touches and has left, after a step of the physics.</summary>
    public void Simulate()
    {
        foreach (var (collider, _, _) in touchingColliders)
        {
            if (collider.Exists())
                Confirm(collider);
        }
        collisionBuffer.Clear();
        collisionBuffer.AddRange(collisionList);
        foreach (var collision in collisionBuffer)
        {
            // A contact is reported as enter in its first step, as stay while it is confirmed
            // again, and as exit in the first step without it. The exit does not ask PreCollision;
            // for the others a refusal there skips the report, but the contact stays known.
            if (!collision.Checked)
            {
                collisionList.Remove(collision);
                CallPostCollision(collision, EntityCollisionHelper.STATE_EXIT);
            }
            else if (CallPreCollision(collision))
                CallPostCollision(collision, collision.Enter ? EntityCollisionHelper.STATE_ENTER : EntityCollisionHelper.STATE_STAY);
            collision.Checked = false;
        }
        touchingColliders.Clear();
    }

    public void GetCollisions(List<EntityCollision> collisions) => collisions.AddRange(collisionList);
    public bool CallPreCollision(EntityCollision collision) => Entity.PreCollision(collision);
    public void CallPostCollision(EntityCollision collision, int state) => Entity.PostCollision(collision, state);

    public void LoadCollisions(LevelEngine level, SerializableKorvexEntityCollider saved)
    {
        collisionList.Clear();
        foreach (var collision in saved.collisionList ?? [])
        {
            if (collision is not null && EntityCollision.FromSerializable(collision, level) is { } restored)
                collisionList.Add(restored);
        }
    }

    protected override void OnCreate() => Box.Stays += OnTriggerStay;

    private void OnTriggerStay(TriggerBox box)
    {
        if (box.Object.Get<KorvexEntityCollider>() is not { } other)
            return;
        // This entity's own mask decides, chosen by whether the other one is hostile to it.
        var mask = Entity.IsHostile(other.Entity) ? Entity.CollisionMaskHostile : Entity.CollisionMaskFriendly;
        if (!EntityCollisionHelper.CanCollide(mask, other.Entity))
            return;
        // Measured from where this entity was before it moved. The square is enough for sorting.
        var touching = new ColliderCache(other, (other.Object.Position - Entity.PreviousPosition).SqrMagnitude, other.Entity.ID);
        // BinarySearch returns the complement of the insertion place when nothing matches. With
        // distances 1 and 9 in the list, 4 gives -2, and ~(-2) is 1, between the two. A match in
        // distance and entity id is not added again.
        var place = touchingColliders.BinarySearch(touching);
        if (place < 0)
            touchingColliders.Insert(~place, touching);
    }

    private void Confirm(KorvexEntityCollider other)
    {
        var collision = collisionList.Find(known => known.OtherCollider == other);
        if (collision is null)
            collisionList.Add(collision = new EntityCollision(this, other) { Enter = true });
        else
            collision.Enter = false;
        collision.Checked = true;
    }

    /// <summary>
    /// Must not run during this collider's Simulate, which enumerates two of these lists.
    /// </summary>
    private void ForgetContacts()
    {
        touchingColliders.Clear();
        collisionList.Clear();
        collisionBuffer.Clear();
    }

    private readonly record struct ColliderCache(KorvexEntityCollider Collider, float SqrDistance, long ColliderID) : IComparable<ColliderCache>
    {
        /// <summary>
        /// Equal distances are ordered by entity id, so the order does not depend on which contact
        /// was reported first.
        /// </summary>
        public int CompareTo(ColliderCache other) =>
            SqrDistance != other.SqrDistance ? SqrDistance.CompareTo(other.SqrDistance) : ColliderID.CompareTo(other.ColliderID);
    }
}
