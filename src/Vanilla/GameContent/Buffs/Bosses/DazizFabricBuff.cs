/*
 * Takes its bearer out of collisions, makes it invincible and sets its velocity damping to one on
 * each axis, at late priority.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Bosses;

[AutoBuffDefinition(VanillaBuffNames.Boss.dazizFabric)]
public class DazizFabricBuff : UntouchableBuff
{
    public DazizFabricBuff(string nsp, string name) : base(nsp, name, Priorities.LATE)
    {
        AddModifier(new Vector3Modifier(EngineEntityProps.VELOCITY_DAMPEN, NumberOperator.Set, Vector3.One, Priorities.LATE));
        AddModifier(new BooleanModifier(EngineEntityProps.INVINCIBLE, true, 0));
    }
}
