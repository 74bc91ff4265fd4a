namespace Lumo.Vanilla.GameContent.Enemies;

/// <summary>Falls into a heap instead of dying, and gets up again, later each time.</summary>
[AutoEntityBehaviourDefinition(VanillaEnemyNames.skeletonStatue)]
public class SkeletonStatue : EntityBehaviourDefinition
{
    public const float REVIVE_SECONDS = 5;
    public const float REVIVE_SECONDS_PER_DEATH = 2;
    public const int STATE_REVIVING = VanillaEnemyStates.SKELETON_STATUE_REVIVING;

    public static readonly VanillaEntityPropertyMeta<bool> PROP_REVIVING = new("reviving");
    public static readonly VanillaEntityPropertyMeta<bool> PROP_HARMLESS = new("harmless");
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_REVIVE_TIMER = new("revive_timer");
    public static readonly VanillaEntityPropertyMeta<Vector3> PROP_SIZE_MULTIPLIER = new("size_multiplier");

    private static readonly NamespaceID id = VanillaEnemyID.skeletonStatue;
    private static readonly Vector3 heapSize = new(1, 0.3f, 1);

    public SkeletonStatue(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new BooleanModifier(LogicEnemyProps.HARMLESS, PROP_HARMLESS, 0));
        AddModifier(new Vector3Modifier(EngineEntityProps.SIZE, NumberOperator.Multiply, PROP_SIZE_MULTIPLIER, 0));
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        var reviving = IsReviving(entity);
        entity.SetBehaviourField(id, PROP_SIZE_MULTIPLIER, reviving ? heapSize : Vector3.One);
        entity.SetBehaviourField(id, PROP_HARMLESS, reviving);
        if (!reviving || entity.IsDead || entity.IsAIFrozen())
            return;
        var timer = GetReviveTimer(entity);
        if (timer is null)
            SetReviveTimer(entity, timer = TimerHelper.NewSecondTimer(REVIVE_SECONDS));
        if (!timer.RunToExpired(entity.GetAttackSpeed()))
            return;
        SetReviving(entity, false);
        entity.PlaySound(VanillaSoundID.revived);
        entity.Health = entity.GetMaxHealth();
    }

    public static bool IsReviving(Entity entity) => entity.GetBehaviourField(id, PROP_REVIVING);
    public static void SetReviving(Entity entity, bool value) => entity.SetBehaviourField(id, PROP_REVIVING, value);
    public static FrameTimer? GetReviveTimer(Entity entity) => entity.GetBehaviourField(id, PROP_REVIVE_TIMER);
    public static void SetReviveTimer(Entity entity, FrameTimer? value) => entity.SetBehaviourField(id, PROP_REVIVE_TIMER, value);
}

[AutoEntityBehaviourDefinition("skeleton_statue/death")]
public class SkeletonStatue_Death(string nsp, string name) : EnemyDeathDisappearBehaviour(nsp, name)
{
    private const float COLLAPSE_FRAGMENTS = 500;

    public override void PreDeath(Entity entity, DeathInfo deathInfo, CallbackResult result)
    {
        base.PreDeath(entity, deathInfo, result);
        if (IsCarriedOff(deathInfo)
            || deathInfo.HasEffect(VanillaDamageEffects.NO_REVIVAL)
            || SkeletonStatue.IsReviving(entity)
            || entity.WillRemoveOnDeath(deathInfo))
            return;
        entity.Health = entity.GetMaxHealth();
        SkeletonStatue.SetReviving(entity, true);
        if (SkeletonStatue.GetReviveTimer(entity) is { } timer)
            timer.ResetSeconds(timer.GetMaxSeconds() + SkeletonStatue.REVIVE_SECONDS_PER_DEATH);
        entity.AddFragmentTickDamage(COLLAPSE_FRAGMENTS);
        entity.PlayDeathSound();
        result.SetValue(false);
    }

    public override void PostDeath(Entity entity, DeathInfo deathInfo)
    {
        base.PostDeath(entity, deathInfo);
        if (!IsCarriedOff(deathInfo))
            entity.Remove();
    }

    private static bool IsCarriedOff(DeathInfo deathInfo) =>
        deathInfo.HasEffect(VanillaDamageEffects.DROWN) || deathInfo.HasEffect(VanillaDamageEffects.FALL_OFF);
}

/// <summary>Does not move while somebody looks.</summary>
[AutoEntityBehaviourDefinition("skeleton_statue/state")]
public class SkeletonStatue_StateBehaviour(string nsp, string name) : EnemyStateBehaviour(nsp, name)
{
    protected override int GetPassiveState(Entity enemy) =>
        SkeletonStatue.IsReviving(enemy) && !enemy.IsDead ? SkeletonStatue.STATE_REVIVING : base.GetPassiveState(enemy);

    protected override int GetActiveState(Entity enemy) =>
        enemy.HasBuff<StoneEyeSlowingBuff>() ? LogicEnemyStates.IDLE : base.GetActiveState(enemy);
}

[AutoEntityBehaviourDefinition("skeleton_statue/animation")]
public class SkeletonStatue_AnimationBehaviour(string nsp, string name) : HumanoidAnimationBehaviour(nsp, name)
{
    public const int STATE_REVIVING = SkeletonStatue.STATE_REVIVING;
    public const int SPECIAL_STATE_REVIVING = 1;

    protected override void ModifyAnimationParameters(Entity entity, int state, ref AnimationParameters parameters)
    {
        base.ModifyAnimationParameters(entity, state, ref parameters);
        if (state != STATE_REVIVING)
            return;
        parameters.walkState = 0;
        parameters.armState = 0;
        parameters.specialState = SPECIAL_STATE_REVIVING;
    }
}
