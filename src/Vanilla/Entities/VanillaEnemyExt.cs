/*
 * Moves enemies along and takes them out of play. UpdateWalkVelocity sets the pace,
 * CheckAlignToLane and LimitEnemyFromRight correct the place. FaintRemove and Neutralize first run
 * a callback that can refuse, then act, then run a second callback that reports it.
 */
namespace Lumo.Vanilla.Entities;

public static class VanillaEnemyExt
{
    private const float WALK_ACCELERATION = 0.4f;

    /// <summary>One walking step. Whoever is faster already, perhaps thrown, stays so.</summary>
    public static void UpdateWalkVelocity(this Entity enemy)
    {
        var velocity = enemy.Velocity;
        var speed = enemy.GetSpeed() * WALK_ACCELERATION;
        if (MathF.Abs(velocity.X) < speed)
        {
            var x = velocity.X + speed * enemy.GetFacingX();
            // The clamp keeps one step from overshooting. Speed 0.5 gives a limit of 0.2: facing
            // right, an enemy at 0.1 would come to 0.3 and is held at 0.2.
            velocity = velocity with { X = Math.Clamp(x, -MathF.Abs(speed), MathF.Abs(speed)) };
        }

        enemy.Velocity = velocity;
    }

    /// <summary>Vanishes in smoke: no death, no rewards.</summary>
    public static void FaintRemove(this Entity enemy)
    {
        var triggers = enemy.Level.Triggers;
        // Starts as true, so the enemy faints unless a callback sets it to false.
        var result = new CallbackResult(true);
        triggers.RunCallbackWithResultFiltered(VanillaLevelCallbacks.PRE_ENEMY_FAINT, new(enemy), result, enemy.GetDefinitionID());
        if (!result.GetValue<bool>())
            return;

        var param = enemy.GetSpawnParams();
        param.SetProperty(EngineEntityProps.SIZE, enemy.GetSize());
        // Whoever sank leaves it on the water.
        enemy.Spawn(VanillaEffectID.smoke, enemy.Position with { Y = MathF.Max(enemy.Position.Y, enemy.GetGroundY()) }, param);
        enemy.Remove();
        // These callbacks receive an enemy that has already been removed from the level.
        triggers.RunCallbackFiltered(VanillaLevelCallbacks.POST_ENEMY_FAINT, new(enemy), enemy.GetDefinitionID());
    }

    /// <summary>The enemy is dealt with: it drops what it carries, and counts once.</summary>
    public static void Neutralize(this Entity enemy)
    {
        // Stands before the check of the flag, so the rewards callback runs on each call, while
        // the rest happens once.
        enemy.DropRewards();
        if (enemy.IsNeutralized())
            return;
        var triggers = enemy.Level.Triggers;
        var result = new CallbackResult(true);
        triggers.RunCallbackWithResult(VanillaLevelCallbacks.PRE_ENEMY_NEUTRALIZE, new(enemy), result);
        if (!result.GetValue<bool>())
            return;
        // Set before the callbacks run, so a nested call from one of them stops at the check
        // above.
        enemy.SetNeutralized(true);
        triggers.RunCallback(VanillaLevelCallbacks.POST_ENEMY_NEUTRALIZE, new(enemy));
    }

    public static void DropRewards(this Entity enemy) =>
        enemy.Level.Triggers.RunCallback(VanillaLevelCallbacks.ENEMY_DROP_REWARDS, new(enemy));

    /// <summary>Steers an entity that has drifted off back into the nearest lane.</summary>
    public static void CheckAlignToLane(this Entity entity)
    {
        if (entity.IsChangingLane())
            return;
        var level = entity.Level;
        var lastLane = level.GetMaxLaneCount() - 1;
        // An entity beyond the first or last lane is measured against that edge lane and led back
        // to it.
        var lane = Math.Clamp(entity.GetLane(), 0, lastLane);
        var offset = entity.Position.Z - level.GetEntityLaneZ(lane);
        var distance = MathF.Abs(offset);
        // Less than one unit counts as aligned; otherwise tiny drifts would start lane changes
        // again and again.
        if (distance < 1)
            return;

        // A positive offset looks at the lane with the lower number. With lanes 80 apart, an
        // entity 50 past lane 2 in that direction is 30 from lane 1, and goes there.
        var neighbour = lane - Math.Sign(offset);
        if (neighbour >= 0 && neighbour <= lastLane && distance >= MathF.Abs(entity.Position.Z - level.GetEntityLaneZ(neighbour)))
            lane = neighbour;
        entity.StartChangingLane(lane);
    }

    /// <summary>
    /// The right edge of the bounds must be past the border, so the whole body is out. A positive
    /// margin moves the border inwards.
    /// </summary>
    public static bool IsEnemyOutsideLeft(this Entity entity, float margin) =>
        entity.GetBounds().Max.X < LevelPositions.ENEMY_LEFT_BORDER + margin;
    public static bool IsEnemyOutsideRight(this Entity entity, float margin) =>
        entity.GetBounds().Min.X > LevelPositions.ENEMY_RIGHT_BORDER - margin;

    /// <summary>Moves the entity back to the right edge.</summary>
    public static void LimitEnemyFromRight(this Entity entity, float margin)
    {
        var position = entity.Position;
        // Measured at the left edge, as in IsEnemyOutsideRight. An overhang of 10 moves the entity
        // 10 to the left, but a negative one moves it right, so ask that method first.
        var overhang = entity.GetBounds().Min.X - (LevelPositions.ENEMY_RIGHT_BORDER - margin);
        entity.Position = position with { X = position.X - overhang };
    }
}
