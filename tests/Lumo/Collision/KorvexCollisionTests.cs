using Lumo.Collision;
using Lumo.Platform.Physics;
using Lumo.Platform.Scenes;

namespace Lumo.Tests.Collision;

public sealed class KorvexCollisionTests : IDisposable
{
    private readonly Recorder recorder = new();
    private readonly KorvexCollisionSystem system;
    private readonly Battle battle;

    public KorvexCollisionTests()
    {
        system = CreateSystem();
        battle = new Battle(with: [recorder, new SmallEntity(EntityTypes.ENEMY, "bumper", recorder)], collisions: system);
    }

    public void Dispose() => battle.Dispose();

    [Fact]
    public void A_contact_begins_goes_on_and_ends()
    {
        var (left, right) = (Spawn(300), Spawn(330));
        Assert.Equal($"{left.ID} meets {right.ID}, {right.ID} meets {left.ID}", Step());
        Assert.Equal($"{left.ID} touches {right.ID}, {right.ID} touches {left.ID}", Step());
        var contacts = new List<EntityCollision>();
        left.GetCurrentCollisions(contacts);
        Assert.Equal(right, Assert.Single(contacts).Other);

        right.Position += Vector3.Right * 100;
        Assert.Equal($"{left.ID} leaves {right.ID}, {right.ID} leaves {left.ID}", Step());
        Assert.Equal("", Step());
    }

    [Fact]
    public void Queries_find_who_lies_in_a_shape_and_on_a_side()
    {
        var (left, right) = (Spawn(300), Spawn(500));
        var all = OverlapParams.AnyFaction(EntityCollisionHelper.MASK_ENEMY);
        Assert.Equal([left], Find(system.OverlapBox(left.Position, new(60, 60, 60), all)));
        Assert.Equal([left, right], Find(system.OverlapCapsule(left.Position, right.Position, 10, all)));
        Assert.Empty(system.OverlapSphere(left.Position, 30, OverlapParams.AnyFaction(EntityCollisionHelper.MASK_PLANT)));
        Assert.Empty(system.OverlapSphere(left.Position, 30, OverlapParams.Hostile(left.GetFaction(), EntityCollisionHelper.MASK_ENEMY)));

        right.Remove();
        Assert.Equal([left], Find(system.OverlapCapsule(left.Position, right.Position, 10, all)));

        static Entity[] Find(IEntityCollider[] found) => [.. found.Select(c => c.Entity).OrderBy(e => e.ID)];
    }

    [Fact]
    public void Contacts_and_colliders_go_on_from_a_file()
    {
        var (left, right) = (Spawn(300), Spawn(330));
        left.CreateCollider(new ColliderConstructor("shield", LogicArmorSlots.main, new(10, 10, 10), new(0, 200, 0), new(0.5f, 0.5f, 0.5f)));
        Step();

        var saved = SerializeHelper.ToBson(system.ToSerializable());
        var restored = CreateSystem();
        restored.LoadFromSerializable(battle.Level, SerializeHelper.FromBson<SerializableKorvexCollisionSystem>(saved));

        Assert.Equal(saved, SerializeHelper.ToBson(restored.ToSerializable()));
        Assert.Equal(system.GetCollider(left, "shield")!.GetBoundingBox(), restored.GetCollider(left, "shield")!.GetBoundingBox());
        Assert.NotNull(restored.GetCollider(right, EntityCollisionHelper.NAME_MAIN));
    }

    private Entity Spawn(float x)
    {
        var entity = battle.Level.Spawn(SmallMod.Get("bumper"), new Vector3(x, 0, 200), null)!;
        entity.CollisionMaskFriendly = EntityCollisionHelper.MASK_ALL;
        return entity;
    }

    private string Step()
    {
        recorder.Events.Clear();
        battle.Run();
        return string.Join(", ", recorder.Events.Order());
    }

    private static KorvexCollisionSystem CreateSystem()
    {
        var collider = new SceneObject("collider");
        collider.Add<TriggerBox>();
        collider.Add<KorvexEntityCollider>();
        var entity = new SceneObject("entity");
        entity.Add(new KorvexCollisionEntity { colliderTemplate = collider });
        return new SceneTree().AddRoot("collisions").Add(new KorvexCollisionSystem { collisionEntityTemplate = entity });
    }

    private sealed class Recorder() : EntityBehaviourDefinition(GameSetup.NAMESPACE, "recorder")
    {
        private static readonly string[] verbs = ["meets", "touches", "leaves"];

        public List<string> Events { get; } = [];

        public override void PostCollision(EntityCollision collision, int state) => Events.Add($"{collision.Entity.ID} {verbs[state]} {collision.Other.ID}");
    }
}
