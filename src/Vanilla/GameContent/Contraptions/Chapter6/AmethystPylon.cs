/*
 * A laser turret that alternates between a cooldown in STATE_IDLE and a charge in STATE_ATTACK,
 * both measured by one state timer that runs at attack speed. The shot's size and height come from
 * the entity's current damage, so whatever raises the damage also thickens the beam. While evoked,
 * the pylon leaves that cycle and steers the master spark whose ID it holds; when the spark ends,
 * it shuts itself down for a time. The crystal's alpha follows these phases and is passed to the
 * animation in UpdateLogic.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter6;

/// <summary>Charges and fires a laser, the thicker the more light falls on it.</summary>
[AutoEntityBehaviourDefinition(VanillaContraptionNames.amethystPylon)]
public class AmethystPylon(string nsp, string name) : AIEntityBehaviour(nsp, name)
{
    public const float ATTACK_COOLDOWN_SECONDS = 2.1666667f;
    public const float ATTACK_CHARGE_SECONDS = 0.8333333f;
    public const float ATTACK_RECHECK_SECONDS = 0.23333333f;
    public const float EVOCATION_DISABLE_SECONDS = 30;
    public const float LASER_DAMAGE_SCALE_1 = 20;
    public const float LASER_SCALE_MIN = 0.5f;
    public const float LASER_SCALE_MAX = 2.5f;
    /// <summary>
    /// Multiplied by how far the scale is from 1: at scale 2 the laser starts 7 lower, at 0.5 it
    /// starts 3.5 higher.
    /// </summary>
    public const float Y_OFFSET_PER_LASER_SCALE = -7;
    public const int STATE_IDLE = 0;
    public const int STATE_ATTACK = 10000;

    public static readonly NamespaceID ID = VanillaContraptionID.amethystPylon;
    public static readonly VanillaEntityPropertyMeta<EntityID> PROP_MASTER_SPARK_ID = new("master_spark_id");
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_STATE_TIMER = new("state_timer");
    public static readonly VanillaEntityPropertyMeta<float> PROP_CRYSTAL_ALPHA = new("crystal_alpha");

    private readonly Detector detector = new AmethystPylonDetector();

    public override void Init(Entity entity)
    {
        base.Init(entity);
        SetStateTimer(entity, new FrameTimer(Ticks.FromSeconds(ATTACK_COOLDOWN_SECONDS)));
    }

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        // Tested before the states, so State and timer stand still during an evocation and go on
        // from there afterwards.
        if (entity.IsEvoked())
            EvokedUpdate(entity);
        else if (entity.State == STATE_IDLE)
            IdleUpdate(entity);
        else if (entity.State == STATE_ATTACK)
            AttackUpdate(entity);
    }

    protected override void UpdateLogic(Entity entity)
    {
        base.UpdateLogic(entity);
        var frozen = entity.IsAIFrozen();
        // Freezing only hides the glow; the stored alpha stays and shows again after the thaw.
        entity.SetAnimationFloat("CrystalAlpha", frozen ? 0 : GetCrystalAlpha(entity));
        entity.SetAnimationBool("Disabled", frozen);
    }

    public static void Attack(Entity entity)
    {
        var scale = GetLaserScale(entity);
        var param = entity.GetSpawnParams();
        param.SetProperty(VanillaEntityProps.DAMAGE, entity.GetDamage());
        param.SetProperty(EngineEntityProps.FLIP_X, entity.IsFacingLeft());
        param.SetProperty(EngineEntityProps.DISPLAY_SCALE, scale);
        // Both scales get the same value, so the drawn laser and its actual size stay in step.
        param.SetProperty(EngineEntityProps.SCALE, scale);
        entity.Spawn(VanillaEffectID.amethystPylonLaser, GetLaserPosition(entity), param);
    }

    /// <summary>
    /// Damage 20 gives scale 1 and 40 gives 2. The clamp takes over at the ends: 5 would give 0.25
    /// and is raised to 0.5, 100 would give 5 and is cut to 2.5.
    /// </summary>
    public static Vector3 GetLaserScale(Entity entity) =>
        Vector3.One * Math.Clamp(entity.GetDamage() / LASER_DAMAGE_SCALE_1, LASER_SCALE_MIN, LASER_SCALE_MAX);

    /// <summary>Thicker ones start lower.</summary>
    public static Vector3 GetLaserPosition(Entity entity) =>
        entity.GetShootPoint() + new Vector3(0, (GetLaserScale(entity).Y - 1) * Y_OFFSET_PER_LASER_SCALE, 0);

    private void IdleUpdate(Entity entity)
    {
        // Without a timer nothing happens but the fading; Init is what provides one.
        if (GetStateTimer(entity) is { } timer && timer.RunToExpired(entity.GetAttackSpeed()))
        {
            if (detector.DetectExists(entity))
            {
                entity.State = STATE_ATTACK;
                timer.ResetTime(Ticks.FromSeconds(ATTACK_CHARGE_SECONDS));
                entity.PlaySound(VanillaSoundID.boltCharge, 1, 0.5f);
            }
            else
            {
                // The cooldown is already served, so only a short wait is set before the next
                // search. The pylon can then answer a newcomer quickly without searching every
                // tick.
                timer.Frame = Ticks.FromSeconds(ATTACK_RECHECK_SECONDS);
            }
        }
        // Runs on every idle update, so a full glow takes 20 of them to fade.
        AddCrystalAlpha(entity, -0.05f);
    }

    private void AttackUpdate(Entity entity)
    {
        if (GetStateTimer(entity) is { } timer && timer.RunToExpired(entity.GetAttackSpeed()))
        {
            // The target may have gone during the charge. Then no laser is fired, but the full
            // cooldown follows all the same.
            if (detector.DetectExists(entity))
                Attack(entity);
            timer.ResetTime(Ticks.FromSeconds(ATTACK_COOLDOWN_SECONDS));
            entity.State = STATE_IDLE;
        }
        // Twice as fast as the fading: ten updates from dark to full.
        AddCrystalAlpha(entity, 0.1f);
    }

    private static void EvokedUpdate(Entity entity)
    {
        SetCrystalAlpha(entity, 1);
        // False when there is no ID, or the spark is gone, dead or already shrinking; each of
        // these counts as the end of the evocation.
        if (GetMasterSparkID(entity)?.GetEntity(entity.Level) is { } spark && spark.ExistsAndAlive() && !MasterSpark.IsShrinking(spark))
        {
            // Copied on every update, so the beam follows a pylon that is moved, turned or changes
            // sides.
            spark.Position = GetLaserPosition(entity);
            spark.SetFlipX(entity.IsFacingLeft());
            spark.SetFaction(entity.GetFaction());
            return;
        }
        SetMasterSparkID(entity, null);
        SetCrystalAlpha(entity, 0);
        // Hands control back to the idle and attack cycle on the next AI update.
        entity.SetEvoked(false);
        entity.ShortCircuit(Ticks.FromSeconds(EVOCATION_DISABLE_SECONDS), new EntitySourceReference(entity));
        entity.PlaySound(VanillaSoundID.powerOff);
    }

    /// <summary>
    /// The clamp lets callers add or subtract on every update without leaving the range 0 to 1.
    /// </summary>
    private static void AddCrystalAlpha(Entity entity, float value) => SetCrystalAlpha(entity, Math.Clamp(GetCrystalAlpha(entity) + value, 0, 1));

    public static EntityID? GetMasterSparkID(Entity entity) => entity.GetBehaviourField(ID, PROP_MASTER_SPARK_ID);
    public static void SetMasterSparkID(Entity entity, EntityID? value) => entity.SetBehaviourField(ID, PROP_MASTER_SPARK_ID, value);
    public static FrameTimer? GetStateTimer(Entity entity) => entity.GetBehaviourField(ID, PROP_STATE_TIMER);
    public static void SetStateTimer(Entity entity, FrameTimer? timer) => entity.SetBehaviourField(ID, PROP_STATE_TIMER, timer);
    public static float GetCrystalAlpha(Entity entity) => entity.GetBehaviourField(ID, PROP_CRYSTAL_ALPHA);
    public static void SetCrystalAlpha(Entity entity, float value) => entity.SetBehaviourField(ID, PROP_CRYSTAL_ALPHA, value);
}
