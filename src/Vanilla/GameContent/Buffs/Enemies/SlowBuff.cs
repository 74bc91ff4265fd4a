/*
 * Halves an enemy's walking and attack speed for a limited time and tints it cold. The constructor
 * hands the timer property and its default length of 300 to the timed base class, and SetTimeout
 * changes the length for a single buff.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Enemies;

/// <summary>Cold limbs: half as fast in everything.</summary>
[AutoBuffDefinition(VanillaBuffNames.Enemy.slow)]
public class SlowBuff : TimerBuffDefinition
{
    public static readonly VanillaBuffPropertyMeta<FrameTimer> PROP_TIMER = new("Timer");

    private const int DEFAULT_TIME = 300;

    public SlowBuff(string nsp, string name) : base(nsp, name, PROP_TIMER, DEFAULT_TIME)
    {
        AddModifier(ColorModifier.Multiply(EngineEntityProps.TINT, new Color(0.5f, 0.5f, 1), 0));
        // Frost, or they would be lost in the dark.
        AddModifier(new ColorModifier(EngineEntityProps.COLOR_OFFSET, new Color(0.5f, 0.9f, 0.8f, 0.45f), 0));
        AddModifier(new FloatModifier(VanillaEnemyProps.SPEED, NumberOperator.Multiply, 0.5f, 0));
        AddModifier(new FloatModifier(VanillaEntityProps.ATTACK_SPEED, NumberOperator.Multiply, 0.5f, 0));
    }

    public static void SetTimeout(Buff buff, int value)
    {
        // Resets the timer already stored, and creates one only if the property is still empty, so
        // the call works in both states.
        if (buff.GetProperty(PROP_TIMER) is { } timer)
            timer.ResetTime(value);
        else
            buff.SetProperty(PROP_TIMER, new FrameTimer(value));
    }
}
