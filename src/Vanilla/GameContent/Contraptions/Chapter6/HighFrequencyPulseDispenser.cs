namespace Lumo.Vanilla.GameContent.Contraptions.Chapter6;

/// <summary>Four arrows in a burst, six once it was evoked.</summary>
[AutoEntityBehaviourDefinition(VanillaContraptionNames.highFrequencyPulseDispenser)]
public class HighFrequencyPulseDispenser(string nsp, string name) : DispenserFamily(nsp, name)
{
    public const int REPEAT_INVERVAL = 7;
    public const int EVOCATION_TIME = 60;
    public const int REPEAT_COUNT = 4;
    public const int REPEAT_COUNT_UPGRADED = 6;

    public static readonly NamespaceID ID = VanillaContraptionID.highFrequencyPulseDispenser;
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_EVOCATION_TIMER = new("EvocationTimer");
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_REPEAT_TIMER = new("RepeatTimer");
    public static readonly VanillaEntityPropertyMeta<int> PROP_REPEAT_COUNT = new("RepeatCount");
    public static readonly VanillaEntityPropertyMeta<bool> PROP_GATLIN_ALT = new("gatlin_alt");

    private const int BURST_TIME = 15;
    private const int EVOCATION_INTERVAL = 15;

    private static readonly Burst burst = new(PROP_REPEAT_TIMER, PROP_REPEAT_COUNT);

    public override void Init(Entity entity)
    {
        base.Init(entity);
        InitShootTimer(entity);
        SetEvocationTimer(entity, new FrameTimer(EVOCATION_TIME));
        SetRepeatTimer(entity, new FrameTimer(REPEAT_INVERVAL));
    }

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        if (entity.IsEvoked())
        {
            EvokedUpdate(entity);
            return;
        }
        ShootTick(entity);
        if (burst.Tick(entity))
            Shoot(entity);
    }

    protected override void UpdateLogic(Entity entity)
    {
        base.UpdateLogic(entity);
        entity.SetModelProperty("Upgraded", IsUpgraded(entity));
        entity.SetModelProperty("GatlinAlt", IsGatlinAlt(entity));
    }

    public override void OnShootTick(Entity entity)
    {
        var count = IsUpgraded(entity) ? REPEAT_COUNT_UPGRADED : REPEAT_COUNT;
        burst.Start(entity, count, BURST_TIME / count);
    }

    public override Entity? Shoot(Entity entity)
    {
        SetGatlinAlt(entity, !IsGatlinAlt(entity));
        return base.Shoot(entity);
    }

    public override bool CanEvoke(Entity entity) => !IsUpgraded(entity) && base.CanEvoke(entity);

    protected override void OnEvoke(Entity entity)
    {
        base.OnEvoke(entity);
        entity.AddBuff(VanillaBuffID.Contraption.hfpdUpgraded);
        entity.PlaySound(VanillaSoundID.gunReload);
        entity.PlaySound(VanillaSoundID.powerUp);
        entity.PlaySound(VanillaSoundID.motor);
    }

    // Its own evocation only upgrades it; this is for those who set the mark themselves.
    private void EvokedUpdate(Entity entity)
    {
        if (GetEvocationTimer(entity) is not { } timer)
            return;
        timer.Run();
        if (timer.PassedInterval(EVOCATION_INTERVAL))
            Shoot(entity)?.Velocity *= 2;
        if (!timer.Expired)
            return;
        ShootLargeArrow(entity);
        RapidEvocation.End(entity);
    }

    public static void ShootLargeArrow(Entity entity)
    {
        entity.TriggerAnimation("Shoot");
        LargeArrow.Shoot(entity, entity.GetShootParams());
    }

    public static bool IsUpgraded(Entity entity) => entity.HasBuff(VanillaBuffID.Contraption.hfpdUpgraded);
    public static bool IsGatlinAlt(Entity entity) => entity.GetBehaviourField(ID, PROP_GATLIN_ALT);
    public static void SetGatlinAlt(Entity entity, bool value) => entity.SetBehaviourField(ID, PROP_GATLIN_ALT, value);
    public static int GetRepeatCount(Entity entity) => entity.GetBehaviourField(ID, PROP_REPEAT_COUNT);
    public static void SetRepeatCount(Entity entity, int value) => entity.SetBehaviourField(ID, PROP_REPEAT_COUNT, value);
    public static FrameTimer? GetRepeatTimer(Entity entity) => entity.GetBehaviourField(ID, PROP_REPEAT_TIMER);
    public static void SetRepeatTimer(Entity entity, FrameTimer? timer) => entity.SetBehaviourField(ID, PROP_REPEAT_TIMER, timer);
    public static FrameTimer? GetEvocationTimer(Entity entity) => entity.GetBehaviourField(ID, PROP_EVOCATION_TIMER);
    public static void SetEvocationTimer(Entity entity, FrameTimer? timer) => entity.SetBehaviourField(ID, PROP_EVOCATION_TIMER, timer);
}
