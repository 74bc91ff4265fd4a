namespace Lumo.Vanilla.GameContent.Enemies;

/// <summary>Climbs over walls, unless a gravity pad holds it down: then it has to bite its way through.</summary>
[AutoEntityBehaviourDefinition(VanillaEnemyNames.spider)]
public class Spider(string nsp, string name) : AIEntityBehaviour(nsp, name)
{
    public const int STATE_CLIMB = VanillaEnemyStates.SPIDER_CLIMB;

    public static readonly NamespaceID ID = VanillaEnemyID.spider;
    public static readonly VanillaEntityPropertyMeta<EntityID> PROP_CLIMB_TARGET_ID = new("ClimbTargetID");

    private const float CLIMB_SPEED = 0.83f;
    private const float PEAK_MARGIN = 5;
    private const float PASSED_WIDTH = 0.25f;

    public override void PostCollision(EntityCollision collision, int state)
    {
        base.PostCollision(collision, state);
        if (!collision.Collider.IsForMain() || !collision.OtherCollider.IsForMain())
            return;
        var spider = collision.Entity;
        var other = collision.Other;
        var target = GetClimbTarget(spider);
        if (state == EntityCollisionHelper.STATE_EXIT)
        {
            if (target == other)
                SetClimbTarget(spider, null);
        }
        else if ((target is null || !ValidateClimbTarget(spider, target)) && ValidateClimbTarget(spider, other))
        {
            SetClimbTarget(spider, other);
        }
    }

    protected override void UpdateLogic(Entity entity)
    {
        base.UpdateLogic(entity);
        var target = GetClimbTarget(entity);
        if (target is not null && !ValidateClimbTarget(entity, target))
        {
            SetClimbTarget(entity, null);
            target = null;
        }

        if (!target.ExistsAndAlive())
        {
            entity.RemoveBuffs<SpiderClimbBuff>();
            return;
        }

        if (!entity.HasBuff<SpiderClimbBuff>())
            entity.AddBuff<SpiderClimbBuff>();
        if (entity.State == STATE_CLIMB)
            entity.Velocity = entity.Velocity with { Y = MathF.Max(entity.Velocity.Y, 0) };
    }

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        if (entity.State != STATE_CLIMB || GetClimbTarget(entity) is not { } target || !target.ExistsAndAlive())
            return;
        var peak = GetClimbTargetPeak(target);
        if (peak > entity.Position.Y)
            entity.Position = entity.Position with { Y = MathF.Min(entity.Position.Y + entity.GetSpeed() * CLIMB_SPEED, peak) };
    }

    /// <summary>It holds on until it has passed the middle of what it climbs.</summary>
    protected virtual bool ValidateClimbTarget(Entity enemy, Entity target) =>
        CanClimb(enemy, target)
        && !enemy.IsAIFrozen()
        && !enemy.IsDead
        && HasNotPassed(enemy, target);

    public static bool CanClimb(Entity enemy, Entity? target) =>
        target.ExistsAndAlive()
        && enemy.IsHostile(target)
        && Detection.IsInSameRow(enemy, target)
        && Detection.CanDetect(target)
        && target.Type == EntityTypes.PLANT
        && !target.IsFloor()
        && target.IsDefensive()
        && !target.NoClimb()
        && !IsHeldBefore(enemy, target);

    // On a gravity pad it is too heavy to climb.
    private static bool IsHeldBefore(Entity enemy, Entity target) =>
        enemy.IsOnGround && enemy.HasBuff<GravityPadGravityBuff>() && HasNotPassed(enemy, target);

    private static bool HasNotPassed(Entity enemy, Entity target) =>
        Detection.IsAheadOf(target, enemy, -PASSED_WIDTH * enemy.GetScaledSize().X);

    public static bool IsClimbingVertically(Entity spider) =>
        GetClimbTarget(spider) is { } target && spider.Position.Y < GetClimbTargetPeak(target);

    public static float GetClimbTargetPeak(Entity target) => target.GetBounds().Max.Y - PEAK_MARGIN;

    public static Entity? GetClimbTarget(Entity spider) => spider.GetBehaviourField(PROP_CLIMB_TARGET_ID)?.GetEntity(spider.Level);
    public static void SetClimbTarget(Entity spider, Entity? target) =>
        spider.SetBehaviourField(PROP_CLIMB_TARGET_ID, target is null ? null : new EntityID(target));
}

[AutoEntityBehaviourDefinition("spider/state")]
public class Spider_StateBehaviour(string nsp, string name) : EnemyStateBehaviour(nsp, name)
{
    protected override int GetActiveState(Entity enemy) =>
        Spider.IsClimbingVertically(enemy) ? Spider.STATE_CLIMB : base.GetActiveState(enemy);
}

/// <summary>Bites only what it cannot climb.</summary>
[AutoEntityBehaviourDefinition("spider/melee")]
public class Spider_MeleeBehaviour(string nsp, string name) : EnemyMeleeBehaviour(nsp, name)
{
    protected override bool ValidateMeleeTarget(Entity enemy, Entity? target) =>
        base.ValidateMeleeTarget(enemy, target) && !Spider.CanClimb(enemy, target);
}

[AutoEntityBehaviourDefinition("spider/animation")]
public class Spider_AnimationBehaviour(string nsp, string name) : EnemyCommonAnimationBehaviour(nsp, name)
{
    protected override int GetAnimationState(int state) => state == Spider.STATE_CLIMB ? LogicEnemyStates.IDLE : base.GetAnimationState(state);
}
