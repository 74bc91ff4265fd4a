/*
 * Drives an enemy that walks, swings at what comes within reach and knocks the struck entity a
 * lane over. UpdateState asks GetWantedState for the next state and hands it to the shared state
 * machine, while UpdateAI and UpdateLogic only forward each update to that machine. Smash deals
 * the blow, and Throw then moves the target or kills it if there is no cell to land in. Two flags
 * stored on the entity steer all this: one turns the captain into a plain melee attacker, the
 * other alternates the smashes. The animation behaviour reads the first flag to show or still the
 * anchor arm.
 */
namespace Lumo.Vanilla.GameContent.Enemies;

/// <summary>Swings an anchor that throws what it hits into the next lane.</summary>
[AutoEntityBehaviourDefinition(VanillaEnemyNames.popCaptain)]
public partial class PopCaptain(string nsp, string name) : EnemyBehaviour(nsp, name)
{
    public const int STATE_IDLE = LogicEnemyStates.IDLE;
    public const int STATE_WALK = LogicEnemyStates.WALK;
    public const int STATE_MELEE_ATTACK = LogicEnemyStates.MELEE_ATTACK;
    public const int STATE_DEATH = LogicEnemyStates.DEATH;
    public const int STATE_SMASH_DOWN = VanillaEnemyStates.POP_CAPTAIN_SMASH_DOWN;
    public const int STATE_SMASH_UP = VanillaEnemyStates.POP_CAPTAIN_SMASH_UP;
    public const float STUN_SECONDS = 3;

    public static readonly VanillaEntityPropertyMeta<bool> PROP_NO_ANCHOR = new("no_anchor");
    /// <summary>
    /// Direction of the next smash: false gives down, true gives up. GetWantedState flips it as it
    /// picks a smash.
    /// </summary>
    public static readonly VanillaEntityPropertyMeta<bool> PROP_SMASH_UPWARDS = new("smash_upwards");

    private const float DAMAGE_REACH = 60;
    /// <summary>
    /// Inclusive limit, applied to enemies only; plants are thrown whatever their mass.
    /// </summary>
    private const float MAX_THROWN_MASS = 1;

    private static readonly NamespaceID id = VanillaEnemyID.popCaptain;
    /// <summary>
    /// One instance serves every captain, so the entity is passed in with each call.
    /// </summary>
    private static readonly MutantZombieStateMachine stateMachine = new();
    private static readonly Detector smashDetector = new PopCaptainDetector(0);
    /// <summary>
    /// Separate from smashDetector, which decides whether to swing: this one picks who is hit, with
    /// its own reach and with invisible entities allowed.
    /// </summary>
    private static readonly Detector damageDetector = new PopCaptainDetector(DAMAGE_REACH) { canDetectInvisible = true };
    private static readonly DamageEffectList smashEffects = new(VanillaDamageEffects.IMPACT);
    private static readonly DamageEffectList overboardEffects = new(VanillaDamageEffects.OUT_OF_BOUND);

    public override void Init(Entity entity)
    {
        base.Init(entity);
        stateMachine.Init(entity);
        stateMachine.StartState(entity, STATE_IDLE);
        if (!entity.IsPreviewEnemy())
            entity.PlaySound(VanillaSoundID.chainsBreak);
    }

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        stateMachine.UpdateAI(entity);
    }

    protected override void UpdateLogic(Entity entity)
    {
        base.UpdateLogic(entity);
        stateMachine.UpdateLogic(entity);
    }

    public override void PostDeath(Entity entity, DeathInfo deathInfo)
    {
        base.PostDeath(entity, deathInfo);
        if (!entity.WillRemoveOnDeath(deathInfo))
            stateMachine.StartState(entity, STATE_DEATH);
    }

    /// <summary>
    /// Without restart, a state that is already running is left alone rather than begun again. Call
    /// it only when a new state may be chosen, because GetWantedState flips the smash direction
    /// whenever a smash target is in reach.
    /// </summary>
    public static void UpdateState(Entity zombie, bool restart)
    {
        var state = GetWantedState(zombie);
        if (restart || state != zombie.State)
            stateMachine.StartState(zombie, state);
    }

    public static bool CheckSmash(Entity zombie) => !NoAnchor(zombie) && smashDetector.DetectExists(zombie);
    public static bool CheckAttack(Entity zombie) => NoAnchor(zombie) && EnemyMeleeBehaviour.HasMeleeTarget(zombie);

    // Down first, then up, and so on.
    private static int GetWantedState(Entity zombie)
    {
        if (zombie.IsDead)
            return STATE_DEATH;
        if (zombie.IsPreviewEnemy())
            return STATE_IDLE;
        // CheckSmash fails without an anchor and CheckAttack fails with one, so an armed captain
        // with nobody in reach walks and never bites.
        if (!CheckSmash(zombie))
            return CheckAttack(zombie) ? STATE_MELEE_ATTACK : STATE_WALK;
        // The flag is read before it is flipped: from false this returns STATE_SMASH_DOWN and
        // stores true, so the next smash is STATE_SMASH_UP.
        var upwards = SmashUpwards(zombie);
        SetSmashUpwards(zombie, !upwards);
        return upwards ? STATE_SMASH_UP : STATE_SMASH_DOWN;
    }

    /// <summary>
    /// Hits one target, the nearest to the captain's centre. rowOffset is added to the captain's
    /// own lane, not the target's, so 1 from lane 2 throws into lane 3.
    /// </summary>
    public static void Smash(Entity entity, int rowOffset)
    {
        if (NoAnchor(entity))
            return;
        var center = entity.GetCenter();
        if (damageDetector.DetectWithTheLeast(entity, other => GetSquaredDistance(other.GetBoundingBox(), center)) is not { } collider)
            return;
        var target = collider.Entity;
        var output = collider.TakeDamage(entity.GetDamage(), smashEffects, entity);
        if (!output.HasDamageAmount())
            return;
        if (output.GetAllResults().Any(static damage => damage.ShellDefinition?.BlocksSlice() == true))
            target.PlaySound(VanillaSoundID.anvil);
        // A hit on a secondary collider, or one that killed the target, still deals its damage but
        // neither throws nor stuns.
        if (!collider.IsForMain() || !target.ExistsAndAlive())
            return;
        Throw(entity, target, entity.GetLane() + rowOffset, output);
        if (target.CanDeactive())
            target.Stun(Ticks.FromSeconds(STUN_SECONDS));
    }

    private static void Throw(Entity captain, Entity target, int lane, DamageOutput output)
    {
        var column = target.GetColumn();
        // The lane may lie outside the lawn; a missing grid is how that is noticed.
        var hasGrid = target.Level.GetGrid(column, lane) is not null;
        if (target.Type == EntityTypes.PLANT)
        {
            if (hasGrid)
                target.StartChangingGrid(column, lane);
            else
                target.Die(overboardEffects, captain, output.BodyResult?.GetValues());
        }
        else if (target.Type == EntityTypes.ENEMY && target.GetMass() <= MAX_THROWN_MASS && hasGrid)
        {
            target.StartChangingLane(lane);
        }
    }

    /// <summary>
    /// Clamps the point into the box and measures the gap, so a point inside gives 0. With a box
    /// from 0 to 10 on X and a point at 13, the clamped value is 10 and the result 9. Squared
    /// values order the same as distances, so no root is needed.
    /// </summary>
    private static float GetSquaredDistance(Bounds bounds, Vector3 point) =>
        (Vector3.Min(Vector3.Max(point, bounds.Min), bounds.Max) - point).SqrMagnitude;

    public static bool NoAnchor(Entity entity) => entity.GetBehaviourField(id, PROP_NO_ANCHOR);
    public static void SetNoAnchor(Entity entity, bool value) => entity.SetBehaviourField(id, PROP_NO_ANCHOR, value);
    public static bool SmashUpwards(Entity entity) => entity.GetBehaviourField(id, PROP_SMASH_UPWARDS);
    public static void SetSmashUpwards(Entity entity, bool value) => entity.SetBehaviourField(id, PROP_SMASH_UPWARDS, value);
}

[AutoEntityBehaviourDefinition("pop_captain/animation")]
public class PopCaptain_AnimationBehaviour(string nsp, string name) : EnemyCommonAnimationBehaviour(nsp, name)
{
    private const string ANCHOR_LAYER = "AnchorArm";

    public override void Update(Entity entity)
    {
        base.Update(entity);
        var noAnchor = PopCaptain.NoAnchor(entity);
        entity.SetModelProperty("NoAnchor", noAnchor);
        if (entity.GetAnimatorInterface("main") is not { } animator)
            return;
        // The arm that drags the anchor swings in and out gently.
        var drags = !noAnchor && GetAnimationState(entity.State) is PopCaptain.STATE_IDLE or PopCaptain.STATE_WALK;
        // Each update halves the old weight and adds 0.5 while dragging, so it nears 1 as 0.5,
        // 0.75, 0.875 and fades towards 0 by halves afterwards.
        animator.SetLayerWeight(ANCHOR_LAYER, (drags ? 0.5f : 0) + animator.GetLayerWeight(ANCHOR_LAYER) * 0.5f);
    }
}
