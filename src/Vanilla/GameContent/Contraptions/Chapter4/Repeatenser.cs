/*
 * Fires bursts of two arrows, and a rapid volley closed by a large arrow when evoked. The
 * inherited ShootTick decides when to attack, but OnShootTick only starts a burst; the arrows
 * leave from burst.Tick in UpdateAI. While evoked, UpdateAI returns before both, so normal fire
 * and any unfinished burst stand still.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter4;

/// <summary>Two shots where a dispenser has one.</summary>
[AutoEntityBehaviourDefinition(VanillaContraptionNames.repeatenser)]
public class Repeatenser(string nsp, string name) : DispenserFamily(nsp, name)
{
    public const int REPEAT_COUNT = 2;
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_EVOCATION_TIMER = new("EvocationTimer");
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_REPEAT_TIMER = new("RepeatTimer");
    public static readonly VanillaEntityPropertyMeta<int> PROP_REPEAT_COUNT = new("RepeatCount");

    private const int FIRST_REPEAT_TIME = 15;
    private const int REPEAT_INTERVAL = 7;

    /// <summary>
    /// One object for all repeatensers: it is given the two property keys, so the timer and the
    /// count of a burst belong to each entity.
    /// </summary>
    private static readonly Burst burst = new(PROP_REPEAT_TIMER, PROP_REPEAT_COUNT);

    public override void Init(Entity entity)
    {
        base.Init(entity);
        InitShootTimer(entity);
        entity.SetBehaviourField(PROP_EVOCATION_TIMER, new FrameTimer(RapidEvocation.DURATION));
        entity.SetBehaviourField(PROP_REPEAT_TIMER, new FrameTimer(FIRST_REPEAT_TIME));
    }

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        if (entity.IsEvoked())
        {
            if (entity.GetBehaviourField(PROP_EVOCATION_TIMER) is not { } timer || !RapidEvocation.Update(this, entity, timer))
                return;
            entity.TriggerAnimation("Shoot");
            LargeArrow.Shoot(entity, entity.GetShootParams());
            RapidEvocation.End(entity);
            return;
        }

        // ShootTick comes first, so a burst it starts is ticked in the same update.
        ShootTick(entity);
        if (burst.Tick(entity))
            Shoot(entity);
    }

    // The shots themselves come one after the other.
    public override void OnShootTick(Entity entity) => burst.Start(entity, REPEAT_COUNT, REPEAT_INTERVAL);

    protected override void OnEvoke(Entity entity)
    {
        base.OnEvoke(entity);
        RapidEvocation.Start(entity, entity.GetBehaviourField(PROP_EVOCATION_TIMER));
    }
}
