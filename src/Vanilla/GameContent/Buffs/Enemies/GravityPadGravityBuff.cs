/*
 * Weighs an enemy down: 2 more gravity, half the walking speed and 2 more on the mass offset for
 * blows. Gravity is added at a priority of its own, apart from the ordinary modifiers at 0.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Enemies;

/// <summary>Heavy feet.</summary>
[AutoBuffDefinition(VanillaBuffNames.Enemy.gravityPadGravity)]
public class GravityPadGravityBuff : BuffDefinition
{
    public GravityPadGravityBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new FloatModifier(EngineEntityProps.GRAVITY, NumberOperator.Add, 2, Priorities.GROUND_GRAVITY));
        AddModifier(new FloatModifier(VanillaEnemyProps.SPEED, NumberOperator.Multiply, 0.5f, 0));
        AddModifier(new FloatModifier(VanillaEntityProps.BLOW_MASS_OFFSET, NumberOperator.Add, 2, 0));
    }
}
