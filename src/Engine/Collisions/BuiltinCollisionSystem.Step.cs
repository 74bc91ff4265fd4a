/*
 * Runs one collision step. Update empties the trash, then Simulate refreshes the trees and gives
 * the colliders found in them their turns in entity order. In a turn, Check collects candidates
 * from the trees, lets the collider test them one by one and then has it end the contacts that
 * were not confirmed. FindCollidersRange serves the overlap queries as well, but these fill a
 * buffer of their own, so a query made from a contact's callback leaves the candidates of the
 * running turn intact.
 */
using System.Runtime.InteropServices;

namespace Lumo.Engine.Collisions;

public sealed partial class BuiltinCollisionSystem
{
    private readonly List<BuiltinCollisionCollider> colliderBuffer = [];
    private readonly List<BuiltinCollisionCollider> collisionBuffer = [];
    private readonly ColliderComparer colliderComparer = new();
    private readonly Comparison<BuiltinCollisionCollider> compareColliders;

    public void Update()
    {
        UpdateTrash();
        Simulate();
    }

    private void UpdateTrash()
    {
        foreach (var entity in entityTrash.Values)
            entityPool.Release(entity);
        entityTrash.Clear();
    }

    // All trees are placed anew before the first check, and only the colliders that are there by then have a turn.
    private void Simulate()
    {
        colliderBuffer.Clear();
        for (var i = 0; i < quadTrees.Count; i++)
        {
            var tree = quadTrees.GetValueAtIndex(i);
            tree.Update();
            tree.GetAllTargets(colliderBuffer);
        }
        ForgetMoves();
        SortByEntity(colliderBuffer);
        for (var i = 0; i < colliderBuffer.Count; i++)
            Check(colliderBuffer[i]);
    }

    private void Check(BuiltinCollisionCollider collider)
    {
        var entity = collider.Entity;
        // Many entities only wait to be met.
        if ((entity.CollisionMaskHostile | entity.CollisionMaskFriendly) == 0 && !collider.HasCollisions)
            return;
        // Returns before ExitCollision, so existing contacts are neither confirmed nor ended while
        // checks are off.
        if (IsCheckDisabled(entity))
            return;
        // With an interval of 3 the entity is checked at times 0, 3 and 6, and its contacts stand
        // unreported in between. Values of 1 or less mean every step and do not reach the
        // division.
        var interval = entity.Cache.CollisionInterval;
        if (interval > 1 && entity.GetEntityTime() % interval != 0)
            return;

        FindCandidates(collider, entity);
        for (var i = 0; i < collisionBuffer.Count; i++)
            collider.DoCollision(collisionBuffer[i], Vector3.Zero);
        // Has to follow all the tests, for it ends the contacts they left unmarked and clears the
        // marks for the next check. An entity whose masks have become zero gets no candidates, so
        // its remaining contacts end here.
        collider.ExitCollision();
    }

    private void FindCandidates(BuiltinCollisionCollider collider, Entity entity)
    {
        collisionBuffer.Clear();
        var hostileMask = entity.CollisionMaskHostile;
        var friendlyMask = entity.CollisionMaskFriendly;
        var faction = entity.Cache.Faction;
        var filter = new CandidateFilter(entity, hostileMask, friendlyMask, faction);
        FindCollidersRange(hostileMask, friendlyMask, faction, collider.GetCollisionRect(0), collisionBuffer, filter);
        if (collisionBuffer.Count < 2)
            return;
        // The comparer judges candidates relative to this collider, so it must be set before the
        // sort.
        colliderComparer.SetCollider(collider);
        CollectionsMarshal.AsSpan(collisionBuffer).Sort(compareColliders);
    }

    private void FindCollidersRange<TFilter>(
        int hostileMask, int friendlyMask, int faction, Rect rect, List<BuiltinCollisionCollider> results, TFilter filter)
        where TFilter : struct, IQuadTreeFilter<BuiltinCollisionCollider>
    {
        FollowMoves();
        for (var i = 0; i < quadTrees.Count; i++)
        {
            var flag = quadTrees.GetKeyAtIndex(i);
            if ((flag & (hostileMask | friendlyMask)) == 0)
                continue;
            // A tree is skipped whole when its one faction rules it out. With flag 4 in the
            // hostile mask only and faction 1, a tree whose CommonFaction is 1 is skipped and one
            // with 2 is searched. Without a common faction the filter has to judge target by
            // target.
            var tree = quadTrees.GetValueAtIndex(i);
            if ((flag & hostileMask & friendlyMask) != 0 || tree.CommonFaction is not { } common
                || (flag & (common != faction ? hostileMask : friendlyMask)) != 0)
                tree.FindTargetsInRect(rect, results, 0, filter);
        }
    }

    private static bool IsCheckDisabled(Entity entity) =>
        (entity.Cache.CollisionDetection & EntityCollisionHelper.DETECTION_NO_COLLISION) != 0;

    // The order in a tree depends on all that has happened since the level began, which a restored level does not know.
    private static void SortByEntity(List<BuiltinCollisionCollider> colliders)
    {
        // A list already in order costs one pass; the first pair out of order starts a full sort.
        for (var i = 1; i < colliders.Count; i++)
        {
            if (BuiltinCollisionCollider.CompareByEntity(colliders[i - 1], colliders[i]) <= 0)
                continue;
            CollectionsMarshal.AsSpan(colliders).Sort(BuiltinCollisionCollider.CompareByEntity);
            return;
        }
    }

    private readonly struct CandidateFilter(Entity entity, int hostileMask, int friendlyMask, int faction)
        : IQuadTreeFilter<BuiltinCollisionCollider>
    {
        /// <summary>
        /// Colliders of one entity do not meet each other, and a target with checks off is not met
        /// either. The boxes are compared later, in DoCollision.
        /// </summary>
        public bool Accepts(BuiltinCollisionCollider target) =>
            target.Entity != entity
            && !IsCheckDisabled(target.Entity)
            && EntityCollisionHelper.CanCollideFaction(hostileMask, friendlyMask, faction, target.Entity);
    }
}
