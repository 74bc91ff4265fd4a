/*
 * Follows entities from spawning through updates and death to removal, with hooks and triggers
 * that interfere on the way. Each test builds its own level around a TestBehaviour whose actions
 * record or disturb what happens. Several rules concern order: behaviours are asked before
 * triggers, and a removed entity stays findable by its ID until the next update.
 */
namespace Lumo.Engine.Tests.Entities;

public class EntityLifeTests
{
    [Fact]
    public void A_spawned_entity_is_ready_in_its_init()
    {
        (float health, bool onGround, long id)? seen = null;
        var level = new TestGame(new TestEntity("plant", EntityTypes.PLANT, new TestBehaviour("plant")
        {
            InitAction = entity => seen = (entity.Health, entity.IsOnGround, entity.Level.FindEntityByID(entity.ID)!.ID),
        })).CreateLevel();
        var entity = level.Spawn("plant");
        Assert.Equal((100f, true, 1L), seen);

        // The first draw of its own generator makes the one for drops.
        var generator = new RandomGenerator(entity.InitSeed);
        Assert.Equal(new RandomGenerator(generator.Next()).Next(), entity.DropRNG.Next());
        Assert.Equal(generator.Next(), entity.RNG.Next());
    }

    /// <summary>
    /// Without a veto the entity dies. A veto alone saves it, and a trigger that runs later can
    /// overrule the veto, but not once the behaviour has broken off the round.
    /// </summary>
    [Theory]
    [InlineData(false, false, false, true)]
    [InlineData(true, false, false, false)]
    [InlineData(true, false, true, true)]
    [InlineData(true, true, true, false)]
    public void Behaviours_then_triggers_may_veto_a_death(bool veto, bool breaks, bool triggerAllows, bool dies)
    {
        var level = new TestGame(new TestEntity("plant", EntityTypes.PLANT, new TestBehaviour("plant")
        {
            PreDeathAction = (_, result) =>
            {
                if (veto)
                    result.SetValue(false);
                if (breaks)
                    result.Break();
            },
        })).CreateLevel();
        if (triggerAllows)
            level.AddTrigger(LevelCallbacks.PRE_ENTITY_DEATH, (_, result) => result.SetValue(true), filter: EntityTypes.PLANT);
        // Meant for enemies, so its final no must not reach the plant.
        level.AddTrigger(LevelCallbacks.PRE_ENTITY_DEATH, (_, result) => result.SetFinalValue(false), filter: EntityTypes.ENEMY);

        var entity = level.Spawn("plant");
        entity.Die();
        Assert.Equal(dies, entity.IsDead);
        // The death info is kept only when the death really happens.
        Assert.Equal(dies, entity.GetLethalDeathInfo() is not null);
    }

    [Fact]
    public void An_entity_dies_once_until_it_is_revived()
    {
        var deaths = 0;
        var level = new TestGame(
            new TestEntity("plant", EntityTypes.PLANT, new TestBehaviour("plant") { DeathAction = _ => deaths++ })).CreateLevel();
        var entity = level.Spawn("plant");
        entity.Die();
        var first = entity.GetLethalDeathInfo();
        entity.Die(level.Spawn("plant"));
        // A second death with another source changes nothing; the first info stays.
        Assert.Same(first, entity.GetLethalDeathInfo());

        entity.Revive();
        Assert.Null(entity.GetLethalDeathInfo());
        entity.Die();
        // One for each life, as the second Die of the first life wasn't counted.
        Assert.Equal(2, deaths);
    }

    [Fact]
    public void A_failing_entity_loses_the_rest_of_its_tick_only()
    {
        var updated = new List<long>();
        var level = new TestGame(new TestEntity("plant", EntityTypes.PLANT, new TestBehaviour("plant")
        {
            UpdateAction = entity =>
            {
                if (entity.ID == 1)
                    throw new InvalidOperationException("a faulty behaviour");
            },
        })).CreateLevel();
        level.AddTrigger(LevelCallbacks.POST_ENTITY_UPDATE, (args, _) => updated.Add(args.entity.ID));
        var (first, second) = (level.Spawn("plant"), level.Spawn("plant"));
        level.Update(2);
        // The exception costs the first entity its trigger after the update in both ticks, but
        // neither the second entity's turn nor the level's loop.
        Assert.Equal([second.ID, second.ID], updated);
        // Its time still goes on, so it is counted before the behaviours run.
        Assert.Equal(2, first.GetEntityTime());
    }

    [Fact]
    public void Behaviours_may_spawn_remove_and_kill_in_their_hooks()
    {
        var removed = new List<long>();
        // Assigned further down, since the hooks capture it before the level can be made.
        LevelEngine level = null!;
        var behaviour = new TestBehaviour("bomb")
        {
            // The second bomb spawns sparks, takes the first and the third with it and dies of it.
            UpdateAction = bomb =>
            {
                // The other two do nothing, and the check for removal keeps the second from
                // setting it off again.
                if (bomb.ID != 2 || bomb.Removed)
                    return;
                level.Spawn("spark", bomb);
                foreach (var other in level.FindEntities(new NamespaceID("test", "bomb")))
                    other.Remove();
                // It has just removed itself in the loop, so this is a death after removal.
                bomb.Die();
            },
            RemoveAction = bomb =>
            {
                removed.Add(bomb.ID);
                // Removes again from inside the removal. The list below shows that the hook still
                // runs once for each bomb.
                bomb.Remove();
                level.Spawn("spark");
            },
        };
        // Removes itself during its own spawn, which the level must endure in the middle of an
        // update.
        var spark = new TestBehaviour("spark") { InitAction = entity => entity.Remove() };
        level = new TestGame(new TestEntity("bomb", EntityTypes.PLANT, behaviour), new TestEntity("spark", EntityTypes.EFFECT, spark)).CreateLevel();
        var bombs = new[] { level.Spawn("bomb"), level.Spawn("bomb"), level.Spawn("bomb") };

        level.Update();
        Assert.Equal([1, 2, 3], removed);
        // The third bomb was removed before its turn and still gets its tick.
        Assert.Equal([1, 1, 1], bombs.Select(bomb => bomb.GetEntityTime()));
        Assert.Empty(level.GetEntities());
        // Gone from the level's list, yet still found by its number until the next update clears
        // it away.
        Assert.Same(bombs[2], level.FindEntityByID(3));
        Assert.False(bombs[2].Exists());

        level.Update();
        Assert.Null(level.FindEntityByID(3));
        // Whoever still holds the object can go on asking it.
        Assert.Equal(100, bombs[2].GetMaxHealth());
    }

    [Fact]
    public void Taken_seeds_go_back_to_the_conveyor_with_the_entity()
    {
        var level = new TestGame(new TestEntity("plant", EntityTypes.PLANT)).CreateLevel();
        var entity = level.Spawn("plant");
        var (rose, lily) = (new NamespaceID("test", "rose"), new NamespaceID("test", "lily"));
        foreach (var seed in new[] { rose, rose, rose, lily })
            entity.AddTakenConveyorSeed(seed);
        // Each call takes back one seed and tells whether there was one. One lily and one of three
        // roses go, which leaves two roses for the discard pile.
        Assert.True(entity.RemoveTakenConveyorSeed(lily));
        Assert.False(entity.RemoveTakenConveyorSeed(lily));
        Assert.True(entity.RemoveTakenConveyorSeed(rose));

        entity.Remove();
        Assert.Equal(2, level.GetSeedCountInConveyorDiscardPile(rose));
        Assert.Equal(0, level.GetSeedCountInConveyorDiscardPile(lily));
    }

    [Fact]
    public void A_child_has_one_parent()
    {
        var level = new TestGame(new TestEntity("plant", EntityTypes.PLANT)).CreateLevel();
        var (parent, other, child) = (level.Spawn("plant"), level.Spawn("plant"), level.Spawn("plant"));
        child.SetParent(parent);
        // Setting the same parent twice must not list the child twice.
        child.SetParent(parent);
        Assert.Equal([child], parent.GetChildren());
        // The old parent has to lose the child in the same call.
        child.SetParent(other);
        Assert.Empty(parent.GetChildren());
        child.SetParent(null);
        Assert.Empty(other.GetChildren());
    }

    [Fact]
    public void A_steady_update_allocates_nothing()
    {
        var level = new TestGame(new TestEntity("plant", EntityTypes.PLANT, new TestBehaviour("plant"))).CreateLevel();
        var entity = level.Spawn("plant");
        // Calls the entity's own update, without the level around it, so only its part is
        // measured.
        Assert.Equal(0, Allocations.Of(entity.Update));
    }
}
