/*
 * Turns groups of nearby pickups into single larger ones. CheckMerge runs at spawn and then on
 * one-second intervals while the pickup is uncollected; it lets the detector gather candidates,
 * fills a group from them and passes each full group to Merge.
 */
namespace Lumo.Vanilla.GameContent.Pickups;

/// <summary>Several small ones make a bigger one.</summary>
[AutoEntityBehaviourDefinition("merge_pickup")]
public class MergePickup(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    public static readonly VanillaEntityPropertyMeta<int> PROP_MERGE_COUNT = new("merge_count");
    public static readonly VanillaEntityPropertyMeta<float> PROP_MERGE_RANGE = new("merge_range");
    public static readonly VanillaEntityPropertyMeta<NamespaceID> PROP_MERGE_TARGET = new("merge_target");

    private static readonly Detector detector = new GemMergeDetector();

    public override void Init(Entity entity)
    {
        base.Init(entity);
        CheckMerge(entity);
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        if (!entity.IsCollected() && entity.IsSecondsInterval(1))
            CheckMerge(entity);
    }

    public static void CheckMerge(Entity entity)
    {
        var count = GetMergeCount(entity);
        // A count below 1 or a missing target switches merging off for this pickup.
        if (count < 1 || GetMergeTarget(entity) is not { } target)
            return;
        // Both lists are borrowed and go back to the pool when the method ends, so nothing may
        // keep a reference to them.
        using var foundLease = ListPool<Entity>.Rent(out var found);
        using var groupLease = ListPool<Entity>.Rent(out var group);
        detector.DetectEntities(entity, found);
        // A cheap early exit that still counts collected pickups, so passing it does not promise a
        // full group.
        if (found.Count < count)
            return;
        foreach (var other in found)
        {
            if (other.IsCollected())
                continue;
            group.Add(other);
            if (group.Count < count)
                continue;
            Merge(group, target);
            // Starts the next group. With a count of 3 and 7 uncollected candidates, two merges
            // happen and one pickup is left over.
            group.Clear();
        }
    }

    private static void Merge(List<Entity> group, NamespaceID target)
    {
        var first = group[0];
        first.Level.Spawn(target, first.Position, null)?.Velocity = first.Velocity;
        foreach (var entity in group)
            entity.Remove();
    }

    public static int GetMergeCount(Entity entity) => entity.GetBehaviourField(PROP_MERGE_COUNT);
    public static float GetMergeRange(Entity entity) => entity.GetBehaviourField(PROP_MERGE_RANGE);
    public static NamespaceID? GetMergeTarget(Entity entity) => entity.GetBehaviourField(PROP_MERGE_TARGET);
}
