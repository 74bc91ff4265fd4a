/*
 * Halves the speed and attack speed of its target and shifts its colours, with constant modifiers
 * and no timer of its own.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Entities;

/// <summary>Grows heavy under the eye's gaze.</summary>
[AutoBuffDefinition(VanillaBuffNames.Entity.stoneEyeSlowing)]
public class StoneEyeSlowingBuff : BuffDefinition
{
    public StoneEyeSlowingBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new FloatModifier(VanillaEnemyProps.SPEED, NumberOperator.Multiply, 0.5f, 0));
        AddModifier(new FloatModifier(VanillaEntityProps.ATTACK_SPEED, NumberOperator.Multiply, 0.5f, 0));
        AddModifier(new Vector3Modifier(LogicEntityProps.HSV_OFFSET, NumberOperator.Add, new Vector3(0, -50, 0), 0) { NoStack = true });
        // DstColor with Zero multiplies the tint already there, so green rises by 10% and red and
        // blue by 5%.
        AddModifier(new ColorModifier(EngineEntityProps.TINT, BlendOperator.DstColor, BlendOperator.Zero, new Color(1.05f, 1.1f, 1.05f), 0) { NoStack = true });
    }
}
