/*
 * Slows the bearer to 0.3 of its speed for a while; the base class is given the timer property and
 * a length of 600 frames.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Enemies;

/// <summary>Is tired of laying.</summary>
[AutoBuffDefinition(VanillaBuffNames.Enemy.motherTerrorLaid)]
public class MotherTerrorLaidBuff : TimerBuffDefinition
{
    public static readonly VanillaBuffPropertyMeta<FrameTimer> PROP_TIMER = new("timer");

    private const int TIME = 600;

    public MotherTerrorLaidBuff(string nsp, string name) : base(nsp, name, PROP_TIMER, TIME) =>
        AddModifier(new FloatModifier(VanillaEnemyProps.SPEED, NumberOperator.Multiply, 0.3f, 0));
}
