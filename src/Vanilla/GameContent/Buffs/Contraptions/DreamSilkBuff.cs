/*
 * Puts a contraption to sleep by freezing its AI, then wakes it and spawns a starshard at its
 * centre. The timer and the display scale are properties of the buff, because one definition
 * serves many buffs. OnCreate fills both, and PostUpdate runs the timer, drives the alarm model
 * and ends the buff.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Contraptions;

/// <summary>Dreams of a starshard, and wakes up beside it.</summary>
[AutoBuffDefinition(VanillaBuffNames.Contraption.dreamSilk)]
public class DreamSilkBuff : BuffDefinition
{
    public static readonly VanillaBuffPropertyMeta<FrameTimer> PROP_TIMER = new("Timer");
    public static readonly VanillaBuffPropertyMeta<Vector3> PROP_DISPLAY_SCALE = new("DisplayScale");

    private const int SLEEP_TIME = 1500;
    private const int WAKE_TIME = 36;

    public DreamSilkBuff(string nsp, string name) : base(nsp, name)
    {
        AddModelInsertion(LogicModelHelper.ANCHOR_CENTER, VanillaModelKeys.dreamAlarm, VanillaModelID.dreamAlarm);
        AddModifier(new BooleanModifier(VanillaEntityProps.AI_FROZEN, true, 0));
        AddModifier(new Vector3Modifier(EngineEntityProps.DISPLAY_SCALE, NumberOperator.Multiply, PROP_DISPLAY_SCALE, 0));
        // Death ends the dream without a starshard, since removal here bypasses the spawning at
        // the end of PostUpdate.
        AddTrigger(
            LevelCallbacks.POST_ENTITY_DEATH, static (param, _) => param.entity.RemoveBuffs<DreamSilkBuff>(), 0, CallbackFilter.Of(EntityTypes.PLANT));
    }

    public override void OnCreate(Buff buff)
    {
        base.OnCreate(buff);
        buff.SetProperty(PROP_TIMER, new FrameTimer(SLEEP_TIME));
        // One is the neutral factor, so the sleeper keeps its normal shape until the wake phase
        // writes another.
        buff.SetProperty(PROP_DISPLAY_SCALE, Vector3.One);
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        if (buff.GetEntity() is not { } sleeper)
            return;
        // With no timer the dream could never end, so the buff goes, and no starshard comes.
        if (buff.GetProperty(PROP_TIMER) is not { } timer)
        {
            buff.Remove();
            return;
        }

        timer.Run();
        if (timer.PassedFrame(WAKE_TIME))
        {
            sleeper.PlaySound(VanillaSoundID.dreamAlarm);
            sleeper.PlaySound(VanillaSoundID.wakeup);
        }

        // Doubling the progress packs the stretch into the first half of the wake phase. With 36
        // frames left the percentage is 0, with 27 it is 0.5, with 18 it is 1, and after that the
        // scale rests at 1.
        if (timer.Frame <= WAKE_TIME)
            buff.SetProperty(PROP_DISPLAY_SCALE, new Vector3(1, GetDisplayScaleY((1 - timer.Frame / (float)WAKE_TIME) * 2), 1));
        UpdateAlarm(buff, timer.Frame);
        if (!timer.Expired)
            return;
        sleeper.Spawn(VanillaPickupID.starshard, sleeper.GetCenter());
        sleeper.Spawn(VanillaEffectID.smokeCluster, sleeper.GetCenter())?.SetTint(new Color(1, 0.8f, 1));
        buff.Remove();
    }

    private static void UpdateAlarm(Buff buff, int remaining)
    {
        if (buff.GetInsertedModel(VanillaModelKeys.dreamAlarm) is not { } alarm)
            return;
        alarm.SetAnimationBool("Awake", remaining <= WAKE_TIME);
        // Runs from 1 at the start of sleep to 0 when 36 frames remain. The cast keeps the
        // division from being cut to whole numbers.
        alarm.SetAnimationFloat("Time", (remaining - WAKE_TIME) / (float)(SLEEP_TIME - WAKE_TIME));
    }

    /// <summary>Ducks, stretches and settles.</summary>
    public static float GetDisplayScaleY(float percentage) => percentage switch
    {
        <= 0.25f => 1 - 0.2f * Transitions.EaseInAndOut(percentage * 4),
        <= 0.75f => 0.8f + 0.45f * Transitions.EaseInAndOut((percentage - 0.25f) * 2),
        <= 1 => 1.25f - 0.25f * Transitions.EaseInAndOut((percentage - 0.75f) * 4),
        _ => 1,
    };
}
