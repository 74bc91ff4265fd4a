/*
 * Produces a redstone at intervals while he works, which takes energy in the level and either
 * daytime or the works-all-day flag. The first comes after 120 ticks of work, later ones after 300
 * each. The Open animation flag follows the working state on each update, so he closes when work
 * stops.
 */
namespace Lumo.Vanilla.GameContent.Effects;

/// <summary>By day he throws the player a redstone now and then.</summary>
[AutoEntityBehaviourDefinition(VanillaEffectNames.miner)]
public class Miner(string nsp, string name) : EffectBehaviour(nsp, name)
{
    public const int START_TIME = 120;
    public const int PRODUCE_TIME = 300;

    public static readonly VanillaEntityPropertyMeta<bool> PROP_WORKS_ALL_DAY = new("works_all_day");
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_PRODUCE_TIMER = new("produceTimer");

    public override void Init(Entity entity)
    {
        base.Init(entity);
        SetProductTimer(entity, new FrameTimer(START_TIME));
        entity.SetShadowHidden(false);
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        var level = entity.Level;
        var working = !level.IsNoEnergy() && (level.IsDay() || WorksAllDay(entity));
        // The timer is reached only while he works, so it stands still through the night and goes
        // on with what was left the next day.
        if (working && GetProductTimer(entity).RunToExpiredAndNotNull())
        {
            entity.Produce(VanillaPickupID.redstone);
            entity.PlaySound(VanillaSoundID.throwSound);
            // The timer made at Init is kept and restarted with the longer interval.
            GetProductTimer(entity)?.ResetTime(PRODUCE_TIME);
        }

        entity.SetAnimationBool("Open", working);
    }

    public static bool WorksAllDay(Entity entity) => entity.GetBehaviourField(PROP_WORKS_ALL_DAY);
    public static void SetWorksAllDay(Entity entity, bool value) => entity.SetBehaviourField(PROP_WORKS_ALL_DAY, value);
    public static FrameTimer? GetProductTimer(Entity entity) => entity.GetBehaviourField(PROP_PRODUCE_TIMER);
    public static void SetProductTimer(Entity entity, FrameTimer? value) => entity.SetBehaviourField(PROP_PRODUCE_TIMER, value);
}
