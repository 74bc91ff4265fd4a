/*
 * Lets an enemy rise from below the ground by moving its ground limit from -100 up to 0 over 30
 * frames. PostAdd sets the start, PostUpdate runs the timer and raises the limit, and PostRemove
 * ends the model's rising state.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Enemies;

/// <summary>Climbs out of its grave.</summary>
[AutoBuffDefinition(VanillaBuffNames.Enemy.necrotombstoneRising)]
public class NecrotombstoneRisingBuff : BuffDefinition
{
    public const int MAX_TIME = 30;

    public static readonly VanillaBuffPropertyMeta<float> PROP_GROUND_LIMIT_OFFSET = new("groundLimitOffset");
    public static readonly VanillaBuffPropertyMeta<FrameTimer> PROP_TIMER = new("timer");

    private const float DEPTH = 100;

    public NecrotombstoneRisingBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(new FloatModifier(EngineEntityProps.GROUND_LIMIT_OFFSET, NumberOperator.Add, PROP_GROUND_LIMIT_OFFSET, 0));

    public override void PostAdd(Buff buff)
    {
        base.PostAdd(buff);
        buff.SetProperty(PROP_GROUND_LIMIT_OFFSET, -DEPTH);
        buff.SetProperty(PROP_TIMER, new FrameTimer(MAX_TIME));
        buff.GetEntity()?.SetModelProperty("Rising", true);
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        // A missing timer counts as expired. The check comes before the timer runs, so the last
        // step to 0 is still applied and the buff goes one update later; a dead bearer loses it at
        // once.
        if (buff.GetProperty(PROP_TIMER) is not { Expired: false } timer || buff.GetEntity() is { IsDead: true })
        {
            buff.Remove();
            return;
        }

        timer.Run();
        // Halfway, 100 * (0.5 - 1) gives -50.
        buff.SetProperty(PROP_GROUND_LIMIT_OFFSET, DEPTH * (Math.Clamp(timer.GetPassedPercentage(), 0, 1) - 1));
        buff.GetEntity()?.SetModelProperty("Rising", true);
    }

    public override void PostRemove(Buff buff)
    {
        base.PostRemove(buff);
        // Done here and not at expiry, so that an early removal also clears the state.
        buff.GetEntity()?.SetModelProperty("Rising", false);
    }
}
