/*
 * Puts its bearer out of play while the entity stays: no scale, sight, damage or collisions. The
 * shadow has a flag of its own and is hidden separately.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Bosses;

[AutoBuffDefinition(VanillaBuffNames.Boss.theGiantInactive)]
public class TheGiantInactiveBuff : UntouchableBuff
{
    public TheGiantInactiveBuff(string nsp, string name) : base(nsp, name, 0)
    {
        AddModifier(new Vector3Modifier(EngineEntityProps.SCALE, NumberOperator.Multiply, Vector3.Zero, 0));
        AddModifier(new BooleanModifier(EngineEntityProps.INVINCIBLE, true, 0));
        AddModifier(new BooleanModifier(LogicEntityProps.SHADOW_HIDDEN, true, 0));
        AddModifier(new BooleanModifier(VanillaEntityProps.INVISIBLE, true, 0));
    }
}
