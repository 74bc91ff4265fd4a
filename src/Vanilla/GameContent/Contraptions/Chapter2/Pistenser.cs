/*
 * Raises a dispenser's muzzle to the height of flying targets. In a normal AI update ExtendUpdate
 * chooses the target and moves the Extend value, then ShootTick runs. UpdateLogic turns Extend
 * into an offset and a jump flag, and the modifiers added in the constructor apply these to the
 * shot offset, the size and the jump blocking. While evoked, EvokedUpdate replaces both steps and
 * the extension stays as it is.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter2;

/// <summary>A dispenser on a piston, which rises to whoever flies. Nobody jumps over it while it is up.</summary>
[AutoEntityBehaviourDefinition(VanillaContraptionNames.pistenser)]
public partial class Pistenser : DispenserFamily
{
    public static readonly NamespaceID ID = VanillaContraptionID.pistenser;
    /// <summary>
    /// Current height of the piston above its rest position; ExtendToTargetHeight keeps it at 0 or
    /// more.
    /// </summary>
    public static readonly VanillaEntityPropertyMeta<float> PROP_EXTEND = new("Extend");
    public static readonly VanillaEntityPropertyMeta<Vector3> PROP_EXTEND_SHOOT_OFFSET = new("ExtendShootOffset");
    public static readonly VanillaEntityPropertyMeta<bool> PROP_BLOCKS_JUMP = new("BlocksJump");
    /// <summary>
    /// Sign of the last movement: 1 up, -1 down, 0 at rest. It is kept so that the piston sound
    /// plays on a change of direction and not on each step.
    /// </summary>
    public static readonly VanillaEntityPropertyMeta<int> PROP_EXTEND_DIRECTION = new("ExtendDirection");
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_EVOCATION_TIMER = new("EvocationTimer");
    /// <summary>
    /// Holds an ID, which is looked up on each update, so that a removed target is noticed.
    /// </summary>
    public static readonly VanillaEntityPropertyMeta<EntityID> PROP_EXTEND_TARGET = new("ExtendTarget");

    private const int EVOCATION_TIME = 30;
    private const int SEED_FRAME = 15;
    private const int DETECT_INTERVAL = 8;
    private const float MUZZLE_HEIGHT = 30;
    private const float EXTEND_SPEED = 10;

    public Pistenser(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new Vector3Modifier(VanillaEntityProps.SHOT_OFFSET, NumberOperator.Add, PROP_EXTEND_SHOOT_OFFSET, 0));
        // The same vector is added to the size, so the entity grows taller by as much as its
        // muzzle rises.
        AddModifier(new Vector3Modifier(EngineEntityProps.SIZE, NumberOperator.Add, PROP_EXTEND_SHOOT_OFFSET, 0));
        AddModifier(new BooleanModifier(VanillaContraptionProps.BLOCKS_JUMP, PROP_BLOCKS_JUMP, 0));
    }

    public override void Init(Entity entity)
    {
        base.Init(entity);
        InitShootTimer(entity);
        SetEvocationTimer(entity, new FrameTimer(EVOCATION_TIME));
    }

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        if (entity.IsEvoked())
        {
            EvokedUpdate(entity);
            return;
        }
        ExtendUpdate(entity);
        ShootTick(entity);
    }

    protected override void UpdateLogic(Entity entity)
    {
        base.UpdateLogic(entity);
        var extend = GetExtend(entity);
        entity.SetAnimationFloat("Extend", extend);
        entity.SetBehaviourField(ID, PROP_EXTEND_SHOOT_OFFSET, new Vector3(0, extend, 0));
        entity.SetBehaviourField(ID, PROP_BLOCKS_JUMP, extend > 0);
    }

    protected override void OnEvoke(Entity entity)
    {
        base.OnEvoke(entity);
        entity.SetEvoked(true);
        entity.State = VanillaContraptionStates.PISTENSER_SEED;
        // The getter creates the timer if the field is empty, so there is one to reset.
        GetEvocationTimer(entity).Reset();
        entity.PlaySound(VanillaSoundID.pistonIn);
        entity.SetAnimationBool("HatchOn", true);
    }

    // It looks up as well.
    protected override Detector GetDetector() => new DispenserDetector();

    private void ExtendUpdate(Entity entity)
    {
        // Searches at intervals of 8 and follows the stored target in between. Finding nobody
        // stores null, which brings the piston down.
        if (entity.IsTimeInterval(DETECT_INTERVAL))
            SetExtendTarget(entity, detector.DetectEntityWithTheMost(entity, target => target.GetRelativeY()) is { } found ? new EntityID(found) : null);

        var height = 0f;
        // Muzzle height at rest, without the current extension, so the height below is a full
        // extension and not a difference.
        var muzzle = entity.Position.Y + MUZZLE_HEIGHT;
        if (GetExtendTarget(entity)?.GetEntity(entity.Level) is { Removed: false } target && target.Position.Y > muzzle)
        {
            // With the entity at Y 0 the muzzle is at 30, and a target centred at 95 asks for an
            // extension of 65.
            height = target.GetCenter().Y - muzzle;
            // Closer than one step counts as reached, so the piston does not follow small
            // movements. Without a target this test is skipped, and the piston goes all the way
            // down to 0.
            if (MathF.Abs(height - GetExtend(entity)) < EXTEND_SPEED)
                return;
        }
        ExtendToTargetHeight(entity, height);
    }

    private static void ExtendToTargetHeight(Entity entity, float height)
    {
        var extend = GetExtend(entity);
        var direction = height.CompareTo(extend);
        // Compared with the stored direction before that is overwritten below; the other way
        // round, no sound would play.
        if (direction != 0 && direction != GetExtendDirection(entity))
            entity.PlaySound(direction > 0 ? VanillaSoundID.pistonOut : VanillaSoundID.pistonIn);
        SetExtendDirection(entity, direction);

        // Moves by at most 10. From 0 towards 65 it goes 10, 20 and so on to 60, where the
        // caller's tolerance stops it; on the way down the last step is cut short to end exactly
        // at 0.
        var step = Math.Clamp(height - extend, -EXTEND_SPEED, EXTEND_SPEED);
        SetExtend(entity, MathF.Max(extend + step, 0));
    }

    public static float GetExtend(Entity entity) => entity.GetBehaviourField(ID, PROP_EXTEND);
    public static void SetExtend(Entity entity, float value) => entity.SetBehaviourField(ID, PROP_EXTEND, value);
    public static int GetExtendDirection(Entity entity) => entity.GetBehaviourField(ID, PROP_EXTEND_DIRECTION);
    public static void SetExtendDirection(Entity entity, int value) => entity.SetBehaviourField(ID, PROP_EXTEND_DIRECTION, value);
    public static EntityID? GetExtendTarget(Entity entity) => entity.GetBehaviourField(ID, PROP_EXTEND_TARGET);
    public static void SetExtendTarget(Entity entity, EntityID? value) => entity.SetBehaviourField(ID, PROP_EXTEND_TARGET, value);

    public static FrameTimer GetEvocationTimer(Entity entity)
    {
        if (entity.GetBehaviourField(ID, PROP_EVOCATION_TIMER) is not { } timer)
            SetEvocationTimer(entity, timer = new FrameTimer(EVOCATION_TIME));
        return timer;
    }

    public static void SetEvocationTimer(Entity entity, FrameTimer? timer) => entity.SetBehaviourField(ID, PROP_EVOCATION_TIMER, timer);
}
