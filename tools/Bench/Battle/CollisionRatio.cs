using Jitter2.Collision;
using Jitter2.LinearMath;

namespace Lumo.Bench.Battle;

/// <summary>
/// Our whole collision step, contacts and their rules included, against the mere search for overlapping boxes by a physics library.
/// </summary>
internal sealed class CollisionRatio : Measurement
{
    public override string Name => "collision step of 500 entities against Jitter's search";
    public override string Unit => "x time";

    public override double Measure()
    {
        var scene = new BattleScene(Crowd.Of(1, settled: true));
        scene.Tick(1000);
        var entities = scene.Level.GetEntities();
        var tree = new DynamicTree(static (a, b) => Meet(((Box)a).Entity, ((Box)b).Entity));
        var boxes = Array.ConvertAll(entities, entity => new Box(entity));
        foreach (var box in boxes)
            tree.AddProxy(box);
        var pairs = 0;

        var (ours, theirs) = (new double[1000], new double[1000]);
        for (var i = 0; i < 2 * ours.Length; i++)
        {
            scene.TickAround(() =>
            {
                ours[i % ours.Length] = Clock.Time(scene.Collisions.Update);
                theirs[i % ours.Length] = Clock.Time(() =>
                {
                    foreach (var box in boxes)
                        box.Follow();
                    tree.Update(false, 1);
                    tree.EnumerateOverlaps((_, _) => pairs++, false);
                });
            });
        }
        return pairs > 0 ? ours.Order().ElementAt(500) / theirs.Order().ElementAt(500) : throw new InvalidOperationException("Nothing met.");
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
