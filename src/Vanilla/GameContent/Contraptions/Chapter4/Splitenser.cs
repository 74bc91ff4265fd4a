/*
 * Shoots forward and backward, each only if there is a target on that side. It runs the shoot
 * timer itself instead of using the usual shoot tick, because one expiry has to ask two detectors.
 * The front arrow leaves at once, while the back arrows go through a burst kept in the entity's
 * repeat timer and count. Evocation replaces all this with fast fire in both directions until its
 * timer ends.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter4;

/// <summary>One arrow forward, two back.</summary>
[AutoEntityBehaviourDefinition(VanillaContraptionNames.splitenser)]
public class Splitenser(string nsp, string name) : DispenserFamily(nsp, name)
{
    public const int REPEAT_INTERVAL = 5;

    public static readonly NamespaceID ID = VanillaContraptionID.splitenser;
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_EVOCATION_TIMER = new("EvocationTimer");
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_REPEAT_TIMER = new("RepeatTimer");
    public static readonly VanillaEntityPropertyMeta<int> PROP_REPEAT_COUNT = new("RepeatCount");

    private const int EVOCATION_INTERVAL = 2;
    private const int BACK_SHOTS = 2;

    private static readonly Burst burst = new(PROP_REPEAT_TIMER, PROP_REPEAT_COUNT);

    private readonly Detector detectorBack = new DispenserDetector { ignoreHighEnemy = true, reversed = true };

    public override void Init(Entity entity)
    {
        base.Init(entity);
        InitShootTimer(entity);
        SetEvocationTimer(entity, new FrameTimer(RapidEvocation.DURATION));
        SetRepeatTimer(entity, new FrameTimer(REPEAT_INTERVAL));
    }

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        if (entity.IsEvoked())
            EvokedUpdate(entity);
        else
            SplitShootTick(entity);
    }

    protected override void OnEvoke(Entity entity)
    {
        base.OnEvoke(entity);
        RapidEvocation.Start(entity, GetEvocationTimer(entity));
    }

    private void SplitShootTick(Entity entity)
    {
        // The timer is reset even if neither side has a target, so a newly arrived enemy may have
        // to wait for the next expiry.
        if (GetShootTimer(entity) is { } timer && timer.RunToExpired(entity.GetAttackSpeed()))
        {
            if (detector.DetectExists(entity))
                ShootFront(entity);
            if (detectorBack.DetectExists(entity))
                burst.Start(entity, BACK_SHOTS, REPEAT_INTERVAL);
            timer.ResetTime(GetTimerTime(entity));
        }

        // Outside the timer check on purpose: the two back arrows are 5 apart and need a tick in
        // the updates between two expiries.
        if (burst.Tick(entity))
            ShootBack(entity);
    }

    private static void EvokedUpdate(Entity entity)
    {
        if (GetEvocationTimer(entity) is not { } timer)
            return;
        timer.Run();
        // With an interval of 2, about every second step of the timer sends one arrow each way at
        // double speed. A shot that could not be made is null, and its speed-up is skipped.
        if (timer.PassedInterval(EVOCATION_INTERVAL))
        {
            ShootFront(entity)?.Velocity *= 2;
            ShootBack(entity)?.Velocity *= 2;
        }
        // The interval shots above come first, so the last update can still fire a pair before the
        // large arrow goes out to the back and the evocation ends.
        if (!timer.Expired)
            return;
        entity.TriggerAnimation("ShootBack");
        LargeArrow.Shoot(entity, GetBackShot(entity));
        RapidEvocation.End(entity);
    }

    private static Entity? ShootFront(Entity entity)
    {
        entity.TriggerAnimation("ShootFront");
        return entity.ShootProjectile();
    }

    private static Entity? ShootBack(Entity entity)
    {
        entity.TriggerAnimation("ShootBack");
        return entity.ShootProjectile(GetBackShot(entity));
    }

    /// <summary>
    /// Mirrors the normal shot along X only; height and depth stay. An offset of (20, 30, 0)
    /// becomes (-20, 30, 0) before ModifyShotOffset is applied, and a velocity of (10, 0, 0)
    /// becomes (-10, 0, 0).
    /// </summary>
    private static ShootParams GetBackShot(Entity entity)
    {
        var offset = entity.GetShotOffset();
        var param = entity.GetShootParams();
        param.position = entity.Position + entity.ModifyShotOffset(offset with { X = -offset.X });
        param.velocity = param.velocity with { X = -param.velocity.X };
        return param;
    }

    public static FrameTimer? GetEvocationTimer(Entity entity) => entity.GetBehaviourField(ID, PROP_EVOCATION_TIMER);
    public static void SetEvocationTimer(Entity entity, FrameTimer? timer) => entity.SetBehaviourField(ID, PROP_EVOCATION_TIMER, timer);
    public static FrameTimer? GetRepeatTimer(Entity entity) => entity.GetBehaviourField(ID, PROP_REPEAT_TIMER);
    public static void SetRepeatTimer(Entity entity, FrameTimer? timer) => entity.SetBehaviourField(ID, PROP_REPEAT_TIMER, timer);
    public static int GetRepeatCount(Entity entity) => entity.GetBehaviourField(ID, PROP_REPEAT_COUNT);
    public static void SetRepeatCount(Entity entity, int value) => entity.SetBehaviourField(ID, PROP_REPEAT_COUNT, value);
}
