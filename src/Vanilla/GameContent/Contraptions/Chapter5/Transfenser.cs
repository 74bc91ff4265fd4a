/*
 * A contraption with two modes, shooter and aimer, and a timed changeover in each direction, all
 * held in entity.State. Trigger starts a changeover, TransformUpdate finishes it when its timer
 * runs out, and UpdateAI picks the one routine that fits the current state. Evoking depends on the
 * mode: the shooter gets a timed rapid evocation, the aimer fires a single mega laser. UpdateLogic
 * only passes mode and freezing on to the animation.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter5;

/// <summary>Shoots, or, after a click and a second, burns its whole lane with a beam.</summary>
[AutoEntityBehaviourDefinition(VanillaContraptionNames.transfenser)]
public partial class Transfenser(string nsp, string name) : DispenserFamily(nsp, name)
{
    public const float LASER_LENGTH = 2000;
    public static readonly Vector3 LASER_SHOOT_OFFSET = new(12, 40, 0);
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_EVOCATION_TIMER = new("evocation_timer");
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_TRANSFORM_TIMER = new("transform_timer");

    private const int TRANSFORM_TIME = 30;
    private const float MEGA_LASER_DAMAGE_MULTIPLIER = 10;

    public override void Init(Entity entity)
    {
        base.Init(entity);
        InitShootTimer(entity);
    }

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        // The order matters: an evocation goes before everything else, and during a changeover
        // neither the shots nor the beam run.
        if (entity.IsEvoked())
            EvokedUpdate(entity);
        else if (IsTransforming(entity))
            TransformUpdate(entity);
        else if (IsShooterMode(entity))
            ShootTick(entity);
        else if (IsAimerMode(entity))
            AimerUpdate(entity);
    }

    protected override void UpdateLogic(Entity entity)
    {
        base.UpdateLogic(entity);
        if (IsAimerMode(entity))
            entity.SetAnimationFloat("LaserLength", LASER_LENGTH);
        // A frozen aimer keeps its mode but hides its beam, since its AI deals no damage
        // meanwhile.
        entity.SetAnimationBool("LaserActive", IsAimerMode(entity) && !entity.IsAIFrozen());
        entity.SetAnimationInt("TransformState", GetAnimationTransformState(entity));
        entity.SetAnimationFloat("TransformSpeed", entity.IsAIFrozen() ? 0 : 1);
    }

    /// <summary>
    /// A trigger during a changeover would turn it around halfway, as StartTransforming sends
    /// everything that is not in shooter mode towards the shooter.
    /// </summary>
    public override bool CanTrigger(Entity entity) => !IsTransforming(entity) && !entity.IsEvoked() && base.CanTrigger(entity);

    public override void Trigger(Entity entity)
    {
        base.Trigger(entity);
        StartTransforming(entity);
    }

    /// <summary>
    /// A changeover also blocks evoking, because OnEvoke needs a settled mode to choose its attack.
    /// </summary>
    public override bool CanEvoke(Entity entity) => !IsTransforming(entity) && base.CanEvoke(entity);

    protected override void OnEvoke(Entity entity)
    {
        base.OnEvoke(entity);
        if (!IsAimerMode(entity))
        {
            // The timer may still be null at the first evocation; EvokedUpdate creates it when
            // needed.
            RapidEvocation.Start(entity, GetEvocationTimer(entity));
            return;
        }
        var param = entity.GetSpawnParams();
        // The multiplied damage goes to the spawned laser only; the contraption's own damage stays
        // as it is.
        param.SetProperty(VanillaEntityProps.DAMAGE, entity.GetDamage() * MEGA_LASER_DAMAGE_MULTIPLIER);
        entity.Spawn(VanillaEffectID.megaGlowingLaser, entity.Position + entity.ModifyShotOffset(LASER_SHOOT_OFFSET), param);
    }

    /// <summary>
    /// Does no checks of its own; CanTrigger is what keeps it from being called at a bad moment.
    /// </summary>
    public static void StartTransforming(Entity entity)
    {
        entity.State = IsShooterMode(entity) ? VanillaContraptionStates.TRANSFENSER_TO_AIMER : VanillaContraptionStates.TRANSFENSER_TO_SHOOTER;
        // On the first changeover there is no timer yet and nothing to reset, as TransformUpdate
        // creates a full one. Later the expired timer must be reset, or the change would be over
        // at once.
        GetTransformTimer(entity)?.Reset();
        entity.PlaySound(VanillaSoundID.mechSetup);
    }

    private static void TransformUpdate(Entity entity)
    {
        if (!entity.GetOrCreateTimerProperty(PROP_TRANSFORM_TIMER, TRANSFORM_TIME).RunToExpired())
            return;
        // Read before State is overwritten, since the check below still needs the direction.
        var aims = entity.State == VanillaContraptionStates.TRANSFENSER_TO_AIMER;
        entity.State = aims ? VanillaContraptionStates.TRANSFENSER_AIMER : VanillaContraptionStates.TRANSFENSER_SHOOTER;
        if (aims)
            entity.SetAnimationFloat("LaserLength", LASER_LENGTH);
    }

    private void EvokedUpdate(Entity entity)
    {
        if (RapidEvocation.Update(this, entity, entity.GetOrCreateTimerProperty(PROP_EVOCATION_TIMER, RapidEvocation.DURATION)))
            RapidEvocation.End(entity);
    }

    public static bool IsShooterMode(Entity entity) => entity.State == VanillaContraptionStates.TRANSFENSER_SHOOTER;
    public static bool IsAimerMode(Entity entity) => entity.State == VanillaContraptionStates.TRANSFENSER_AIMER;
    public static bool IsTransforming(Entity entity) =>
        entity.State is VanillaContraptionStates.TRANSFENSER_TO_AIMER or VanillaContraptionStates.TRANSFENSER_TO_SHOOTER;

    /// <summary>
    /// Gives 0 for the shooter and 1 for the change to aimer; the other two follow from how far
    /// their constants lie from TRANSFENSER_TO_AIMER. Renumbering those constants changes what the
    /// animator receives.
    /// </summary>
    public static int GetAnimationTransformState(Entity entity) =>
        IsTransforming(entity) || IsAimerMode(entity) ? entity.State - VanillaContraptionStates.TRANSFENSER_TO_AIMER + 1 : 0;

    public static FrameTimer? GetEvocationTimer(Entity entity) => entity.GetProperty(PROP_EVOCATION_TIMER);
    public static void SetEvocationTimer(Entity entity, FrameTimer? timer) => entity.SetProperty(PROP_EVOCATION_TIMER, timer);
    public static FrameTimer? GetTransformTimer(Entity entity) => entity.GetProperty(PROP_TRANSFORM_TIMER);
}
