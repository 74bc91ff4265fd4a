/*
 * Gives its bearer a fixed size of 80 on each axis and a shadow without offset at twice the scale,
 * replacing the earlier values.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Bosses;

[AutoBuffDefinition(VanillaBuffNames.Boss.theGiantSnake)]
public class TheGiantSnakeBuff : BuffDefinition
{
    public TheGiantSnakeBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new Vector3Modifier(EngineEntityProps.SIZE, NumberOperator.Set, Vector3.One * 80, 0));
        AddModifier(new Vector3Modifier(LogicEntityProps.SHADOW_OFFSET, NumberOperator.Set, Vector3.Zero, 0));
        AddModifier(new Vector3Modifier(LogicEntityProps.SHADOW_SCALE, NumberOperator.Set, Vector3.One * 2, 0));
    }
}
