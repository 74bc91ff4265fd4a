using Jitter2.Collision;
using Jitter2.LinearMath;

namespace Lumo.Bench.Battle;

/// <summary>A physics library looks for those of a battle's entities that touch, and does nothing else: what our own speed is held against.</summary>
internal sealed class BoxSearch
{
    private readonly DynamicTree tree = new(static (a, b) => Meet(((Box)a).Entity, ((Box)b).Entity));
    private readonly Box[] boxes;
    private int pairs;

    public BoxSearch(LevelEngine level)
    {
        boxes = Array.ConvertAll(level.GetEntities(), static entity => new Box(entity));
        foreach (var box in boxes)
            tree.AddProxy(box);
    }

    public bool HasFound => pairs > 0;

    /// <summary>Looks once. The entities may have moved since, but must be the same.</summary>
    public void Run()
    {
        foreach (var box in boxes)
            box.Follow();
        tree.Update(false, 1);
        tree.EnumerateOverlaps((_, _) => pairs++, false);
    }

    private static bool Meet(Entity a, Entity b) =>
        EntityCollisionHelper.CanCollideFaction(a.CollisionMaskHostile, a.CollisionMaskFriendly, a.GetFaction(), b) ||
        EntityCollisionHelper.CanCollideFaction(b.CollisionMaskHostile, b.CollisionMaskFriendly, b.GetFaction(), a);

    private sealed class Box : IDynamicTreeProxy
    {
        public Box(Entity entity)
        {
            Entity = entity;
            Follow();
        }

        public Entity Entity { get; }
        public int SetIndex { get; set; } = -1;
        public int NodePtr { get; set; }
        public JVector Velocity => new(Entity.Velocity.X, Entity.Velocity.Y, Entity.Velocity.Z);
        public JBoundingBox WorldBoundingBox { get; private set; }

        public void Follow()
        {
            var box = Entity.GetBounds();
            WorldBoundingBox = new(new(box.Min.X, box.Min.Y, box.Min.Z), new(box.Max.X, box.Max.Y, box.Max.Z));
        }
    }
}
