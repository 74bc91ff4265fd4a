/*
 * Removes its bearer from play without removing the entity: scaled to nothing, invisible,
 * invincible and free of collisions. The shadow is not touched here.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Bosses;

[AutoBuffDefinition(VanillaBuffNames.Boss.theGiantBlipperKilled)]
public class TheGiantBlipperKilledBuff : UntouchableBuff
{
    public TheGiantBlipperKilledBuff(string nsp, string name) : base(nsp, name, 0)
    {
        AddModifier(new Vector3Modifier(EngineEntityProps.SCALE, NumberOperator.Multiply, Vector3.Zero, 0));
        AddModifier(new BooleanModifier(EngineEntityProps.INVINCIBLE, true, 0));
        AddModifier(new BooleanModifier(VanillaEntityProps.INVISIBLE, true, 0));
    }
}
