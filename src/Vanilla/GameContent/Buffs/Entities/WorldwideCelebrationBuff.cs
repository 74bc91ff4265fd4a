/*
 * Doubles walking, attack and production speed for as long as a timer of 900 lasts. The base class
 * gets the timer's property and length and does the timing, so only the modifiers are set up here.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Entities;

/// <summary>Everybody works and walks twice as fast.</summary>
[AutoBuffDefinition(VanillaBuffNames.Entity.worldwideCelebration)]
public class WorldwideCelebrationBuff : TimerBuffDefinition
{
    public const int MAX_TIMEOUT = 900;

    public static readonly VanillaBuffPropertyMeta<FrameTimer> PROP_TIMER = new("Timer");

    public WorldwideCelebrationBuff(string nsp, string name) : base(nsp, name, PROP_TIMER, MAX_TIMEOUT)
    {
        AddModifier(new FloatModifier(VanillaEnemyProps.SPEED, NumberOperator.Multiply, 2, 0));
        AddModifier(new FloatModifier(VanillaEntityProps.ATTACK_SPEED, NumberOperator.Multiply, 2, 0));
        AddModifier(new FloatModifier(VanillaEntityProps.PRODUCE_SPEED, NumberOperator.Multiply, 2, 0));
    }
}
