/*
 * Drives small levels through real updates and compares what each collider reports with lists of
 * short sentences such as "1 meets 2". The constructor gives three entity definitions one shared
 * behaviour, whose hook after a collision writes into the event log. A test places entities with
 * Spawn, changes them and calls Step, which empties the log, updates the level once and returns
 * what was written. Entities are numbered from 1 in the order they are spawned, so moving a Spawn
 * call changes the expected texts. Other tests ask the collision system directly, through overlap
 * searches, the time of impact or saved data.
 */
namespace Lumo.Engine.Tests.Collisions;

public class CollisionTests
{
    private const string HELMET = "helmet";

    private readonly List<string> events = [];
    private readonly TestBehaviour behaviour;
    private readonly TestGame game;
    /// <summary>
    /// Not readonly, because the test of saving swaps in the restored level, and Step and Overlap
    /// must then work on that one.
    /// </summary>
    private LevelEngine level;

    public CollisionTests()
    {
        // The collider's own entity comes first and the one it met second, so a contact seen from
        // both sides gives two entries.
        behaviour = new TestBehaviour("body")
        {
            PostCollisionAction = (contact, state) => events.Add($"{contact.Entity.ID} {(Verb)state} {contact.Other.ID}"),
        };
        // Since all three share one behaviour, a hook that a test replaces changes plants, enemies
        // and shots at once.
        game = new TestGame(
            new TestEntity("plant", EntityTypes.PLANT, behaviour), new TestEntity("enemy", EntityTypes.ENEMY, behaviour),
            new TestEntity("shot", EntityTypes.PROJECTILE, behaviour));
        level = game.CreateLevel();
    }

    /// <summary>
    /// The log casts the engine's state number to this enum, so the order of the names must follow
    /// the engine's values.
    /// </summary>
    private enum Verb { meets, touches, leaves }

    /// <summary>
    /// Each side reports only what its own mask asks for. The third entity has a mask of 0, so it
    /// is met but never reports.
    /// </summary>
    [Fact]
    public void A_contact_begins_goes_on_and_ends_for_each_side_by_itself()
    {
        var plant = Spawn("plant", 300, EntityCollisionHelper.MASK_ENEMY);
        var enemy = Spawn("enemy", 400, EntityCollisionHelper.MASK_PLANT);
        var blind = Spawn("enemy", 300, 0);
        Assert.Equal(["1 meets 3"], Step());

        // The boxes are 40 wide, and touching is enough.
        enemy.Position = At(340);
        // The plant reaches from 280 to 320 and the enemy now from 320 to 360, so they share just
        // an edge.
        Assert.Equal(["1 touches 3", "1 meets 2", "2 meets 1"], Step());
        // Sorted, because this check is about which contacts go on and not about the order they
        // are reported in.
        Assert.Equal(["1 touches 2", "1 touches 3", "2 touches 1"], Step().Order());
        var contacts = new List<EntityCollision>();
        enemy.GetCurrentCollisions(contacts);
        Assert.Equal((plant, new Vector3(-40, 0, 0)), (Assert.Single(contacts).Other, contacts[0].Seperation));

        // Two reasons to end a contact in one step: a removed partner, and a gap of half a unit,
        // as the enemy now begins at 320.5.
        blind.Remove();
        enemy.Position = At(340.5f);
        Assert.Equal(["1 leaves 2", "1 leaves 3", "2 leaves 1"], Step().Order());
        // An end is reported once and then forgotten.
        Assert.Empty(Step());
    }

    /// <summary>
    /// Entity 1 has faction 0 and the second one the given faction. A different faction is looked
    /// up in the hostile mask alone, an equal one in the friendly mask alone. In the third case
    /// both masks together would also fit entity 1 itself, yet it meets only 2.
    /// </summary>
    [Theory]
    [InlineData(1, EntityCollisionHelper.MASK_ENEMY, 0, "1 meets 2")]
    [InlineData(1, 0, EntityCollisionHelper.MASK_ENEMY, "")]
    [InlineData(0, 0, EntityCollisionHelper.MASK_ALL, "1 meets 2")]
    [InlineData(0, EntityCollisionHelper.MASK_ALL, 0, "")]
    [InlineData(1, EntityCollisionHelper.MASK_ALL & ~EntityCollisionHelper.MASK_ENEMY, 0, "")]
    public void Masks_choose_by_faction_and_type_and_never_the_entity_itself(int faction, int hostile, int friendly, string expected)
    {
        var entity = Spawn("enemy", 300, hostile);
        // Spawn gave this enemy faction 1, which has to be undone before the factions are
        // compared.
        entity.SetFaction(0);
        entity.CollisionMaskFriendly = friendly;
        Spawn("enemy", 300, 0).SetFaction(faction);
        Assert.Equal(expected, string.Join(", ", Step()));
    }

    /// <summary>
    /// The side is judged anew in each step: nobody moves here, and a new faction of the other
    /// entity alone begins and ends the contact.
    /// </summary>
    [Fact]
    public void Whoever_changes_sides_is_met_by_old_friends()
    {
        Spawn("enemy", 300, EntityCollisionHelper.MASK_ENEMY);
        var friend = Spawn("enemy", 300, 0);
        Assert.Empty(Step());

        friend.SetFaction(friend.GetFaction() + 1);
        Assert.Equal(["1 meets 2"], Step());
        friend.SetFaction(friend.GetFaction() - 1);
        Assert.Equal(["1 leaves 2"], Step());
    }

    [Fact]
    public void A_fast_shot_meets_targets_in_the_order_of_its_way()
    {
        // ToArray makes the four spawns happen now, so the targets get the numbers 1 to 4 before
        // the shot gets 5. Left lazy, they would appear only when the names are read below.
        var names = new[] { 360, 320, 340, 320 }.Select(x => Spawn("enemy", x, 0).ID).ToArray();
        var shot = Spawn("shot", 200, EntityCollisionHelper.MASK_ENEMY);
        shot.SetProperty(EngineEntityProps.SIZE, new Vector3(200, 40, 40));
        shot.Velocity = new Vector3(100, 0, 0);
        // The front of the shot runs from 300 to 400. The targets begin at 340, 300, 320 and 300,
        // which gives times of 0.4, 0, 0.2 and 0; equal times keep the order of spawning.
        Assert.Equal(["5 meets 2", "5 meets 4", "5 meets 3", "5 meets 1"], Step());

        // Whatever it stands in comes first, the eldest before the others.
        shot.Velocity = default;
        Assert.Equal(names.Select(id => $"5 touches {id}"), Step());

        // A box that is passed by within one tick is never met.
        shot.SetProperty(EngineEntityProps.SIZE, new Vector3(10, 40, 40));
        shot.Velocity = new Vector3(400, 0, 0);
        // The small box jumps from 300 to 700, while the furthest target ends at 380, so just the
        // old contacts are left to end.
        Assert.All(Step(), entry => Assert.Contains("leaves", entry));
    }

    [Fact]
    public void The_offset_of_a_box_counts_once_in_the_time_of_impact()
    {
        var shot = Spawn("shot", 300, 0);
        shot.SetProperty(EngineEntityProps.BOUNDS_OFFSET, new Vector3(100, 0, 0));
        // Set by hand, as no update runs here that would move the shot.
        shot.PreviousPosition = At(200);
        var collider = (BuiltinCollisionCollider)shot.GetCollider(EntityCollisionHelper.NAME_MAIN)!;
        // The box goes from 300 to 400 and is 40 wide.
        var target = new Bounds(At(370) + new Vector3(0, 20, 0), new Vector3(20, 20, 20));
        Assert.True(collider.GetCollisionTime(shot.PreviousPosition, target, 1, out var time));
        Assert.Equal(0.3f, time);
    }

    [Fact]
    public void A_veto_hides_a_contact_and_ends_one_that_was()
    {
        Spawn("plant", 300, EntityCollisionHelper.MASK_ENEMY);
        Spawn("enemy", 300, 0);
        var allowed = false;
        // The hook reads the captured variable at each call, so the test can change its answer
        // between steps without replacing it.
        behaviour.PreCollisionAction = (_, result) => result.SetValue(allowed);
        Assert.Empty(Step());
        allowed = true;
        Assert.Equal(["1 meets 2"], Step());
        allowed = false;
        // Nothing has moved: a refused contact counts as one that is over, and its end is reported
        // like any other.
        Assert.Equal(["1 leaves 2"], Step());
        Assert.Empty(Step());

        // A trigger has the last word, unless the behaviour breaks.
        level.AddTrigger(LevelCallbacks.PRE_ENTITY_COLLISION, (_, result) => result.SetValue(true));
        Assert.Equal(["1 meets 2"], Step());
        behaviour.PreCollisionAction = (_, result) => result.SetFinalValue(false);
        Assert.Equal(["1 leaves 2"], Step());
    }

    /// <summary>
    /// Two things are kept apart: whether a collider looks for others, and whether others find it.
    /// A collider that doesn't look keeps its list of contacts untouched and silent.
    /// </summary>
    [Fact]
    public void Contacts_last_while_their_collider_is_not_checked()
    {
        var plant = Spawn("plant", 300, EntityCollisionHelper.MASK_ENEMY);
        var enemy = Spawn("enemy", 300, EntityCollisionHelper.MASK_PLANT);
        var body = plant.GetCollider(EntityCollisionHelper.NAME_MAIN)!;
        Assert.Equal(["1 meets 2", "2 meets 1"], Step());

        body.SetEnabled(false);
        // The enemy no longer finds the plant, while the plant says nothing about the enemy, whom
        // it still holds as a contact.
        Assert.Equal(["2 leaves 1"], Step());
        Assert.Empty(Step());
        body.SetEnabled(true);
        // The plant goes on with "touches" because its contact was kept; the enemy lost its own
        // and has to begin again.
        Assert.Equal(["1 touches 2", "2 meets 1"], Step());

        plant.SetProperty(EngineEntityProps.COLLISION_DETECTION, EntityCollisionHelper.DETECTION_NO_COLLISION);
        Assert.Equal(["2 leaves 1"], Step());
        // Moved while the plant isn't looking, so the end is noticed only once its detection
        // allows checks again.
        enemy.Position = At(500);
        plant.SetProperty(EngineEntityProps.COLLISION_DETECTION, EntityCollisionHelper.DETECTION_NO_OVERLAP);
        Assert.Equal(["1 leaves 2"], Step());
    }

    [Fact]
    public void An_interval_spares_checks()
    {
        Spawn("plant", 300, EntityCollisionHelper.MASK_ENEMY).SetProperty(EngineEntityProps.COLLISION_INTERVAL, 3);
        Spawn("enemy", 300, 0);
        // The plant checks in the third and sixth step and stays silent between them. The enemy
        // has a mask of 0, so it adds nothing to the counts.
        Assert.Equal([0, 0, 1, 0, 0, 1], Enumerable.Range(0, 6).Select(_ => Step().Count));
    }

    /// <summary>
    /// Moves, removes and spawns entities from inside a hook while the system is still going
    /// through the candidates of entity 1.
    /// </summary>
    [Fact]
    public void Hooks_may_turn_the_lawn_upside_down()
    {
        Spawn("plant", 300, EntityCollisionHelper.MASK_ENEMY);
        var enemies = new[] { 300, 301, 302 }.Select(x => Spawn("enemy", x, EntityCollisionHelper.MASK_PLANT)).ToArray();
        // Kept so that the replacement can still write the log.
        var report = behaviour.PostCollisionAction!;
        behaviour.PostCollisionAction = (contact, state) =>
        {
            report(contact, state);
            // Lets the changes happen once, at "1 meets 2"; later calls only write to the log.
            if (contact.Other != enemies[0] || state != EntityCollisionHelper.STATE_ENTER)
                return;
            // Searches and changes in the middle of the walk over the candidates.
            Assert.Equal(4, level.OverlapSphere(At(300), 100, OverlapParams.AnyFaction(EntityCollisionHelper.MASK_ALL)).Length);
            enemies[1].Position = At(900);
            enemies[2].Remove();
            Spawn("plant", 900, EntityCollisionHelper.MASK_ENEMY);
        };
        // The removed one is met and has its turn; the new one has none yet, but can be met.
        Assert.Equal(["1 meets 2", "1 meets 4", "2 meets 1", "3 meets 5", "4 meets 1"], Step());
        // The moved enemy 3 was never met by the plant, so no end is reported for it. The removed
        // enemy 4 is left by the plant and has no turn of its own any more.
        Assert.Equal(["1 touches 2", "1 leaves 4", "5 meets 3", "2 touches 1", "3 touches 5"], Step());
    }

    /// <summary>
    /// A restored level has to know its contacts: they go on with "touches" and don't begin again.
    /// </summary>
    [Fact]
    public void Saved_contacts_go_on()
    {
        var plant = Spawn("plant", 300, EntityCollisionHelper.MASK_ENEMY);
        var enemy = Spawn("enemy", 300, 0);
        // A second collider, 10 on each side and 40 above the ground, so the enemy can be met
        // twice by the same plant.
        enemy.CreateCollider(new(HELMET, new NamespaceID("test", "head"), new(10, 10, 10), new(0, 40, 0), new(0.5f, 0, 0.5f)));
        plant.SetProperty(EngineEntityProps.SIZE, new Vector3(40, 60, 40));
        // Makes the contacts that are saved next.
        Step();

        var saved = level.ToSerializable();
        var colliders = Assert.IsType<SerializableBuiltinCollisionSystem>(saved.collisionSystem).entities![1]!.colliders!;
        Assert.Equal([(EntityCollisionHelper.NAME_MAIN, 0), (HELMET, 1)], colliders.Select(collider => (collider!.name, collider.updateMode)));
        level = game.Restore(saved);
        // One entry for the body and one for the helmet.
        Assert.Equal(["1 touches 2", "1 touches 2"], Step());
        var helmet = level.FindEntityByID(2)!.GetCollider(HELMET)!;
        // With its pivot at the bottom the helmet goes from 40 to 50, which puts its centre at 45
        // with half sizes of 5.
        Assert.Equal((new NamespaceID("test", "head"), new Bounds(At(300) + new Vector3(0, 45, 0), new(5, 5, 5))), (helmet.ArmorSlot, helmet.GetBoundingBox()));

        // This object belongs to the saved data, so the change reaches the load below. It must
        // fail by naming the property and leave no collider in the new system.
        colliders[0]!.name = "";
        var system = TestGame.CreateCollisionSystem();
        var error = Assert.Throws<MissingSerializeDataException>(
            () => LevelEngine.CreateFromSerializable(saved, game.Content, game.Triggers, system));
        Assert.Equal("Missing serialization property BuiltinCollisionCollider.Name.", error.Message);
        Assert.Empty(system.OverlapSphere(At(300), 1000, OverlapParams.AnyFaction(EntityCollisionHelper.MASK_ALL)));
    }

    /// <summary>
    /// Names needn't be unique. Lookup and removal both take the oldest of a name, so removing one
    /// uncovers the next.
    /// </summary>
    [Fact]
    public void Names_of_colliders_mean_the_first_of_that_name()
    {
        var entity = Spawn("plant", 300, 0);
        var first = entity.CreateCollider(new(HELMET, null, Vector3.One, default, default));
        var second = entity.CreateCollider(new(HELMET, null, Vector3.One, default, default));
        Assert.Same(first, entity.GetCollider(HELMET));
        Assert.True(entity.RemoveCollider(HELMET));
        Assert.Same(second, entity.GetCollider(HELMET));
        Assert.True(entity.RemoveCollider(HELMET));
        Assert.False(entity.RemoveCollider(HELMET));
        Assert.Throws<ArgumentException>(() => entity.CreateCollider(new("", null, default, default, default)));
        // Both helmets are gone and the refused collider wasn't added, which leaves the main one.
        Assert.Single(Overlap(new(300, 0, 0), new(1, 1, 1)));

        entity.Remove();
        Assert.Empty(Overlap(new(300, 0, 0), new(1, 1, 1)));
        // A removed entity gets no new collider; the answer is null, not an exception.
        Assert.Null(entity.CreateCollider(new(HELMET, null, default, default, default)));
    }

    /// <summary>
    /// DETECTION_NO_COLLISION doesn't hide an entity from searches. DETECTION_NO_OVERLAP does,
    /// unless the search asks for ignored ones too.
    /// </summary>
    [Theory]
    [InlineData(EntityCollisionHelper.DETECTION_ENABLED, false, 1)]
    [InlineData(EntityCollisionHelper.DETECTION_NO_OVERLAP, false, 0)]
    [InlineData(EntityCollisionHelper.DETECTION_NO_OVERLAP, true, 1)]
    [InlineData(EntityCollisionHelper.DETECTION_NO_COLLISION, false, 1)]
    [InlineData(EntityCollisionHelper.DETECTION_DISABLED, false, 0)]
    public void An_entity_may_hide_from_searches(int detection, bool includeIgnored, int found)
    {
        Spawn("plant", 300, 0).SetProperty(EngineEntityProps.COLLISION_DETECTION, detection);
        Assert.Equal(found, level.OverlapSphere(At(300), 1, OverlapParams.Friendly(0, EntityCollisionHelper.MASK_PLANT, includeIgnored)).Length);
    }

    [Fact]
    public void Searches_have_shapes_and_add_to_the_list()
    {
        // Boxes of 40 on each side that stand on the ground, around x = 300, 400 and 500.
        var (one, two, three) = (Spawn("plant", 300, 0), Spawn("enemy", 400, 0), Spawn("plant", 500, 0));
        var all = OverlapParams.AnyFaction(EntityCollisionHelper.MASK_ALL);
        var found = new List<IEntityCollider>();
        IEnumerable<Entity> Found()
        {
            // Copied before the list is cleared, since a lazy Select would read the emptied list.
            var entities = found.Select(collider => collider.Entity).ToArray();
            found.Clear();
            return entities;
        }

        // The first box spans 320 to 380 and touches both neighbours; the second is half a unit
        // short on each side and adds nothing. Neither call clears the list.
        level.OverlapBoxNonAlloc(At(350), new Vector3(60, 1, 1), all, found);
        level.OverlapBoxNonAlloc(At(350), new Vector3(59, 1, 1), all, found);
        Assert.Equal([one, two], Found());
        // The nearest edge of the plant is at x 320 and height 40, so the centre is 3 and 4 away
        // from it, a distance of 5. A radius of 4.9 misses.
        level.OverlapSphereNonAlloc(At(320) + new Vector3(3, 44, 0), 5, all, found);
        level.OverlapSphereNonAlloc(At(320) + new Vector3(3, 44, 0), 4.9f, all, found);
        Assert.Equal([one], Found());
        // Upright at 430 with a radius of 10, it just touches the enemy's side at 420.
        level.OverlapCapsuleNonAlloc(At(430), At(430) + new Vector3(0, 500, 0), 10, all, found);
        Assert.Equal([two], Found());
        // One that lies on its side reaches as far as its ends.
        level.OverlapCapsuleNonAlloc(At(300), At(500), 1, all, found);
        Assert.Equal([one, three, two], Found());
    }

    [Fact]
    public void A_steady_step_allocates_nothing()
    {
        for (var i = 0; i < 20; i++)
            Spawn(i % 2 == 0 ? "plant" : "enemy", 300 + i, EntityCollisionHelper.MASK_ALL);
        // The log builds strings, which would be counted as allocations.
        behaviour.PostCollisionAction = null;
        // Refuses every third partner, so the measured update goes through both allowed and
        // refused contacts.
        behaviour.PreCollisionAction = (contact, result) => result.SetValue(contact.Other.ID % 3 > 0);
        Assert.Equal(0, Allocations.Of(level.Update));
    }

    /// <summary>
    /// Puts the centre on the line where At places the entities, so callers need to care only for x
    /// and height.
    /// </summary>
    private IEntityCollider[] Overlap(Vector3 center, Vector3 size) =>
        level.OverlapBox(center with { Z = At(0).Z }, size, OverlapParams.AnyFaction(EntityCollisionHelper.MASK_ALL));

    /// <summary>
    /// Enemies get faction 1 and all others 0, so a shot is hostile to enemies and friendly to
    /// plants. The friendly mask stays as the engine sets it.
    /// </summary>
    private Entity Spawn(string name, float x, int hostileMask)
    {
        var entity = level.Spawn(new NamespaceID("test", name), At(x), null)!;
        entity.SetFaction(name == "enemy" ? 1 : 0);
        entity.CollisionMaskHostile = hostileMask;
        return entity;
    }

    private List<string> Step()
    {
        events.Clear();
        level.Update();
        // A copy, because the next step clears the log.
        return [.. events];
    }

    /// <summary>
    /// All stand on the ground on one line, so x alone decides who meets whom.
    /// </summary>
    private static Vector3 At(float x) => new(x, 0, 100);
}
