/*
 * Doubles the level's recharge speed while a timer of 900 frames runs; the base class is told
 * which property holds that timer.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Levels;

[AutoBuffDefinition(VanillaBuffNames.Level.superRecharge)]
public class SuperRechargeBuff : TimerBuffDefinition
{
    public const int MAX_TIMEOUT = 900;

    public static readonly VanillaBuffPropertyMeta<FrameTimer> PROP_TIMER = new("Timer");

    public SuperRechargeBuff(string nsp, string name) : base(nsp, name, PROP_TIMER, MAX_TIMEOUT) =>
        AddModifier(new FloatModifier(EngineLevelProps.RECHARGE_SPEED, NumberOperator.Multiply, 2, 0));
}
