/*
 * Adds energy to the level on a repeating timer, one point at a time, or takes a point away when
 * the entity is not friendly. Init puts the entity under the launching buff and starts two timers,
 * both kept in behaviour fields on the entity. UpdateAI runs production and then counts down to
 * Upgrade, which sets the upgraded flag and lifts that buff. Evoking calls Upgrade at once,
 * without waiting for the countdown.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter1;

/// <summary>Makes energy one by one, slowly at first.</summary>
[AutoEntityBehaviourDefinition(VanillaContraptionNames.moonlightSensor)]
public class MoonlightSensor(string nsp, string name) : ContraptionBehaviour(nsp, name)
{
    public const int PRODUCTION_INTERVAL = 30;
    public const int UPGRADE_TIME = 3600;

    public static readonly NamespaceID ID = VanillaContraptionID.moonlightSensor;
    public static readonly VanillaEntityPropertyMeta<bool> PROP_UPGRADED = new("Upgraded");
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_UPGRADE_TIMER = new("UpgradeTimer");
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_PRODUCTION_TIMER = new("ProductionTimer");

    public override void Init(Entity entity)
    {
        base.Init(entity);
        entity.AddBuff(VanillaBuffID.Contraption.moonlightSensorLaunching);
        SetProductionTimer(entity, new FrameTimer(PRODUCTION_INTERVAL));
        SetUpgradeTimer(entity, new FrameTimer(UPGRADE_TIME));
    }

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        ProductionUpdate(entity);
        // The flag is tested first, so once it is set the timer no longer runs and Upgrade is not
        // called again from here.
        if (!GetUpgraded(entity) && GetOrCreateUpgradeTimer(entity).RunToExpired())
            Upgrade(entity);
    }

    protected override void UpdateLogic(Entity entity)
    {
        base.UpdateLogic(entity);
        entity.UpdateShineRing();
        entity.SetAnimationBool("Upgraded", GetUpgraded(entity));
    }

    /// <summary>
    /// Nothing in this class takes the evoked buff off, so a second evocation is refused for as
    /// long as the buff stays.
    /// </summary>
    public override bool CanEvoke(Entity entity) => !entity.HasBuff(VanillaBuffID.Contraption.moonlightSensorEvoked) && base.CanEvoke(entity);

    protected override void OnEvoke(Entity entity)
    {
        base.OnEvoke(entity);
        entity.AddBuff(VanillaBuffID.Contraption.moonlightSensorEvoked);
        Upgrade(entity);
        entity.PlaySound(VanillaSoundID.sparkle);
        entity.SetAnimationBool("Sparks", true);
    }

    private static void ProductionUpdate(Entity entity)
    {
        // Without a timer nothing is produced, and none is created here. The timer is reset only
        // after Run reports true, so its progress carries over between ticks.
        if (GetProductionTimer(entity) is not { } timer || !EnergyProduction.Run(entity, timer))
            return;
        entity.Level.AddEnergy(entity.IsFriendlyEntity() ? 1 : -1);
        timer.Reset();
    }

    public static void Upgrade(Entity entity)
    {
        // Also reached from OnEvoke, where the countdown may be half done or the flag already set.
        GetUpgradeTimer(entity)?.Reset();
        SetUpgraded(entity, true);
        entity.RemoveBuffs(VanillaBuffID.Contraption.moonlightSensorLaunching);
        entity.PlaySound(VanillaSoundID.screw);
    }

    public static FrameTimer GetOrCreateUpgradeTimer(Entity entity)
    {
        // A missing timer starts again at the full 3600 frames, so the upgrade is delayed but not
        // lost.
        if (GetUpgradeTimer(entity) is not { } timer)
            SetUpgradeTimer(entity, timer = new FrameTimer(UPGRADE_TIME));
        return timer;
    }

    public static bool GetUpgraded(Entity entity) => entity.GetBehaviourField(ID, PROP_UPGRADED);
    public static void SetUpgraded(Entity entity, bool value) => entity.SetBehaviourField(ID, PROP_UPGRADED, value);
    public static FrameTimer? GetUpgradeTimer(Entity entity) => entity.GetBehaviourField(ID, PROP_UPGRADE_TIMER);
    public static void SetUpgradeTimer(Entity entity, FrameTimer? timer) => entity.SetBehaviourField(ID, PROP_UPGRADE_TIMER, timer);
    public static FrameTimer? GetProductionTimer(Entity entity) => entity.GetBehaviourField(ID, PROP_PRODUCTION_TIMER);
    public static void SetProductionTimer(Entity entity, FrameTimer? timer) => entity.SetBehaviourField(ID, PROP_PRODUCTION_TIMER, timer);
}
