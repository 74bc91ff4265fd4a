/*
 * Runs a horse that gallops at double speed, leaps over obstacles while it has jumps left, and
 * otherwise acts as an ordinary enemy. The JumpState field holds the progress of a leap, and the
 * state behaviour translates it into the entity's state, by which UpdateAI picks its step. A leap
 * goes from UpdateGallop to the ground contact, then through UpdateLand back to none; UpdateJump
 * cuts it short if something blocks it. The melee behaviour limits bites to what is ahead.
 */
namespace Lumo.Vanilla.GameContent.Enemies;

/// <summary>Gallops, and jumps over the first thing in its way.</summary>
[AutoEntityBehaviourDefinition(VanillaEnemyNames.skeletonHorse)]
public class SkeletonHorse : AIEntityBehaviour
{
    public const int STATE_WALK = LogicEnemyStates.WALK;
    public const int STATE_MELEE_ATTACK = LogicEnemyStates.MELEE_ATTACK;
    public const int STATE_JUMP = VanillaEnemyStates.SKELETON_HORSE_JUMP;
    public const int STATE_GALLOP = VanillaEnemyStates.SKELETON_HORSE_GALLOP;
    public const int STATE_LAND = VanillaEnemyStates.SKELETON_HORSE_LAND;
    /// <summary>
    /// Stored progress of a leap, kept apart from the STATE_ values. Code here sets these, and
    /// SkeletonHorse_StateBehaviour derives the state from them.
    /// </summary>
    public const int JUMP_STATE_NONE = 0;
    public const int JUMP_STATE_JUMP = 1;
    public const int JUMP_STATE_LAND = 2;
    public const int GALLOP_SOUND_INTERVAL = 15;

    /// <summary>
    /// Counts jumps left, not time: it starts at the level's number of jumps and loses one per
    /// leap.
    /// </summary>
    public static readonly VanillaEntityPropertyMeta<int> PROP_GALLOP_TIME = new("GallopTime");
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_GALLOP_SOUND_TIMER = new("GallopSoundTimer");
    public static readonly VanillaEntityPropertyMeta<int> PROP_JUMP_STATE = new("JumpState");
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_LAND_TIMER = new("LandTimer");
    public static readonly VanillaEntityPropertyMeta<float> PROP_SPEED_MULTIPLIER = new("SpeedMultiplier");

    private const int LAND_TIME = 15;
    private const int BLOCKED_STUN_TIME = 30;
    private const float GALLOP_SPEED = 2;

    /// <summary>
    /// X is forward speed, turned by the facing direction, and Y is upward speed.
    /// </summary>
    private static readonly Vector2 jumpVelocity = new(5, 12);
    private static readonly Detector jumpDetector = new SkeletonHorseJumpDetector();
    private static readonly Detector blocksJumpDetector = new SkeletonHorseBlocksJumpDetector();

    /// <summary>
    /// Multiplies the enemy's speed by a field of its own, so UpdateAI can change the pace without
    /// touching the base speed.
    /// </summary>
    public SkeletonHorse(string nsp, string name) : base(nsp, name) =>
        AddModifier(new FloatModifier(VanillaEnemyProps.SPEED, NumberOperator.Multiply, PROP_SPEED_MULTIPLIER, 0));

    public override void Init(Entity entity)
    {
        base.Init(entity);
        SetLandTimer(entity, new FrameTimer(LAND_TIME));
        SetGallopTime(entity, entity.Level.GetSkeletonHorseJumpTimes());
    }

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        // Written every update, so the doubled speed ends with the gallop.
        entity.SetBehaviourField(PROP_SPEED_MULTIPLIER, entity.State == STATE_GALLOP ? GALLOP_SPEED : 1);
        switch (entity.State)
        {
            case STATE_JUMP: UpdateJump(entity); break;
            case STATE_GALLOP: UpdateGallop(entity); break;
            case STATE_LAND: UpdateLand(entity); break;
        }
    }

    public override void PostContactGround(Entity entity, Vector3 velocity)
    {
        base.PostContactGround(entity, velocity);
        // Only a leap ends in a landing; other contacts, such as a fall after a blocked jump, are
        // ignored.
        if (entity.State != STATE_JUMP)
            return;
        // Starts the landing pause from its full length.
        GetLandTimer(entity)?.Reset();
        SetJumpState(entity, JUMP_STATE_LAND);
        entity.PlaySound(VanillaSoundID.horseGallop);
    }

    public override void PostDeath(Entity entity, DeathInfo deathInfo)
    {
        base.PostDeath(entity, deathInfo);
        // Clears a leap or landing that death cut short, so neither the jump state nor a half-run
        // timer outlasts it.
        GetLandTimer(entity)?.Reset();
        SetJumpState(entity, JUMP_STATE_NONE);
    }

    private static void UpdateGallop(Entity entity)
    {
        if (jumpDetector.DetectExists(entity))
        {
            // The jump is paid for at take-off, so a blocked one is spent too.
            AddGallopTime(entity, -1);
            entity.Velocity = new Vector3(jumpVelocity.X * entity.GetFacingX(), jumpVelocity.Y, entity.Velocity.Z);
            SetJumpState(entity, JUMP_STATE_JUMP);
            entity.PlaySound(VanillaSoundID.horseGallop);
        }

        entity.UpdateWalkVelocity();
        var hooves = entity.GetOrCreateTimerProperty(PROP_GALLOP_SOUND_TIMER, GALLOP_SOUND_INTERVAL);
        // The timer runs at half the horse's speed, so hoofbeats follow the pace: at speed 2 it
        // moves 1 per update and sounds every 15 updates, at speed 4 every 8.
        if (!hooves.RunToExpired(entity.GetSpeed() * 0.5f))
            return;
        hooves.Reset();
        entity.PlaySound(VanillaSoundID.horseGallop);
    }

    private static void UpdateJump(Entity entity)
    {
        if (!blocksJumpDetector.DetectExists(entity))
            return;
        // Stops the forward and upward motion, so the horse drops where it was blocked; its drift
        // across lanes is kept.
        entity.Velocity = new Vector3(0, 0, entity.Velocity.Z);
        // With the state back at none, this leap gets no landing pause; the stun takes its place.
        SetJumpState(entity, JUMP_STATE_NONE);
        entity.Stun(BLOCKED_STUN_TIME);
        entity.PlaySound(VanillaSoundID.bonk);
    }

    private static void UpdateLand(Entity entity)
    {
        var timer = GetLandTimer(entity);
        if (!timer.RunToExpiredOrNull())
            return;
        // Rewound for the next landing before the state returns to none, from where the horse
        // gallops or walks on.
        timer?.Reset();
        SetJumpState(entity, JUMP_STATE_NONE);
    }

    public static int GetJumpState(Entity entity) => entity.GetBehaviourField(PROP_JUMP_STATE);
    public static void SetJumpState(Entity entity, int value) => entity.SetBehaviourField(PROP_JUMP_STATE, value);
    public static int GetGallopTime(Entity entity) => entity.GetBehaviourField(PROP_GALLOP_TIME);
    public static void SetGallopTime(Entity entity, int value) => entity.SetBehaviourField(PROP_GALLOP_TIME, value);
    public static void AddGallopTime(Entity entity, int delta) => SetGallopTime(entity, GetGallopTime(entity) + delta);
    public static FrameTimer? GetLandTimer(Entity entity) => entity.GetBehaviourField(PROP_LAND_TIMER);
    public static void SetLandTimer(Entity entity, FrameTimer? value) => entity.SetBehaviourField(PROP_LAND_TIMER, value);
    public static FrameTimer? GetGallopSoundTimer(Entity entity) => entity.GetBehaviourField(PROP_GALLOP_SOUND_TIMER);
    public static void SetGallopSoundTimer(Entity entity, FrameTimer? value) => entity.SetBehaviourField(PROP_GALLOP_SOUND_TIMER, value);
}

[AutoEntityBehaviourDefinition("skeleton_horse/state")]
public class SkeletonHorse_StateBehaviour(string nsp, string name) : EnemyStateBehaviour(nsp, name)
{
    /// <summary>
    /// A leap or landing outranks the gallop, so using up the last jump does not break it off. With
    /// one jump the order is gallop, jump, land, then whatever the base class chooses.
    /// </summary>
    protected override int GetActiveState(Entity enemy) => SkeletonHorse.GetJumpState(enemy) switch
    {
        SkeletonHorse.JUMP_STATE_JUMP => SkeletonHorse.STATE_JUMP,
        SkeletonHorse.JUMP_STATE_LAND => SkeletonHorse.STATE_LAND,
        _ => SkeletonHorse.GetGallopTime(enemy) >= 1 ? SkeletonHorse.STATE_GALLOP : base.GetActiveState(enemy),
    };
}

/// <summary>Does not bite what it has jumped over.</summary>
[AutoEntityBehaviourDefinition("skeleton_horse/melee")]
public class SkeletonHorse_MeleeBehaviour(string nsp, string name) : EnemyMeleeBehaviour(nsp, name)
{
    /// <summary>
    /// After a leap the obstacle is behind the horse and fails the last test. The null check must
    /// come before it, as IsAheadOf is given the target itself.
    /// </summary>
    protected override bool ValidateMeleeTarget(Entity enemy, Entity? target) =>
        base.ValidateMeleeTarget(enemy, target) && target is not null && Detection.IsAheadOf(target, enemy, 0);
}

/// <summary>
/// Adds no logic to the base class; its constants only give the horse's states names as animation
/// states, with equal values.
/// </summary>
[AutoEntityBehaviourDefinition("skeleton_horse/animation")]
public class SkeletonHorse_AnimationBehaviour(string nsp, string name) : EnemyCommonAnimationBehaviour(nsp, name)
{
    public const int ANIMATION_STATE_JUMP = SkeletonHorse.STATE_JUMP;
    public const int ANIMATION_STATE_GALLOP = SkeletonHorse.STATE_GALLOP;
    public const int ANIMATION_STATE_LAND = SkeletonHorse.STATE_LAND;
}
