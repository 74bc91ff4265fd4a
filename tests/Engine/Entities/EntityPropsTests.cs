/*
 * Exercises the helpers built on engine properties: the cached values, facing, faction targets,
 * the search through spawners and timer properties. The level knows three kinds, plant, shot and
 * enemy, so that a chain of spawners can mix entity types.
 */
namespace Lumo.Engine.Tests.Entities;

public class EntityPropsTests
{
    private readonly LevelEngine level = new TestGame(
        new TestEntity("plant", EntityTypes.PLANT),
        new TestEntity("shot", EntityTypes.PROJECTILE),
        new TestEntity("enemy", EntityTypes.ENEMY)).CreateLevel();

    [Fact]
    public void The_cache_follows_the_properties()
    {
        var entity = level.Spawn("plant");
        entity.SetScale(new Vector3(1, 2, 3));
        entity.SetFlipX(true);
        entity.SetFaction(1);
        entity.SetGravity(2);
        entity.SetProperty(EngineEntityProps.COLLISION_DETECTION, EntityCollisionHelper.DETECTION_NO_COLLISION);
        // Flipping negates only x of the final scale. The collider's size stays positive: 40 * (1,
        // 2, 3) = (40, 80, 120).
        Assert.Equal(new Vector3(-1, 2, 3), entity.GetFinalScale());
        Assert.Equal(entity.GetFinalScale(), entity.Cache.GetFinalScale());
        Assert.Equal((1, 2, 2), (entity.GetFaction(), entity.Cache.Gravity, entity.Cache.CollisionDetection));
        Assert.True(entity.IsCollisionCheckDisabled());
        Assert.False(entity.IsCollisionOverlapDisabled());
        Assert.Equal(new Vector3(40, 80, 120), entity.GetCollider(EntityCollisionHelper.NAME_MAIN)!.GetBoundingBox().Size);

        Assert.True(entity.IsFacingLeft());
        // The flip is read relative to the default side, so the same flipped entity now faces
        // right.
        entity.SetProperty(EngineEntityProps.FACE_LEFT_AT_DEFAULT, true);
        Assert.False(entity.IsFacingLeft());
    }

    /// <summary>
    /// Equal factions are friendly and different ones hostile. The value 3 is no match even for a
    /// pair that Any would accept.
    /// </summary>
    [Theory]
    [InlineData(0, 0, FactionTarget.Any, true)]
    [InlineData(0, 0, FactionTarget.Friendly, true)]
    [InlineData(0, 0, FactionTarget.Hostile, false)]
    [InlineData(0, 1, FactionTarget.Hostile, true)]
    [InlineData(0, 1, FactionTarget.Friendly, false)]
    [InlineData(0, 1, (FactionTarget)3, false)]
    public void Faction_targets(int own, int other, FactionTarget target, bool expected) =>
        Assert.Equal(expected, EngineEntityExt.IsFactionTarget(own, other, target));

    [Fact]
    public void Sources_are_followed_through_shots_only_when_asked_to()
    {
        var enemy = level.Spawn("enemy");
        var plant = enemy.Spawn(new NamespaceID("test", "plant"), default)!;
        var shot = plant.Spawn(new NamespaceID("test", "shot"), default)!;
        // The enemy is removed before the search, so the chain has to be followed by what the
        // references hold, not by living entities.
        enemy.Remove();

        Assert.True(IsFrom(shot, "plant", true));
        // With trackableOnly the search ends at the plant, the shot's direct source; without it,
        // it goes on to the enemy.
        Assert.False(IsFrom(shot, "enemy", true));
        Assert.True(IsFrom(shot, "enemy", false));
        // An entity is not its own source, and the enemy has no spawner.
        Assert.False(IsFrom(enemy, "enemy", false));

        bool IsFrom(Entity entity, string name, bool trackableOnly) => entity.SpawnerReference.IsEntitySpawnedByEntity(
            level, (_, definition) => definition.Name == name, trackableOnly);
    }

    [Fact]
    public void A_timer_property_is_made_once()
    {
        var entity = level.Spawn("plant");
        var timer = entity.GetOrCreateTimerProperty(timerKey, 30);
        timer.Run();
        // The second call returns the existing timer and ignores 60, so the count goes on from 30
        // - 1 = 29.
        Assert.Same(timer, entity.GetOrCreateTimerProperty(timerKey, 60));
        Assert.Equal(29, timer.Frame);
    }

    [EntityPropertyRegistry("test")]
    private static readonly PropertyMeta<FrameTimer> timerKey = new("timer");
}
