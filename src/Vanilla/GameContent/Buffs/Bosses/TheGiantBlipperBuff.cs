/*
 * Sets its bearer's size to 240 on each axis, whatever the size was before.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Bosses;

[AutoBuffDefinition(VanillaBuffNames.Boss.theGiantBlipper)]
public class TheGiantBlipperBuff : BuffDefinition
{
    public TheGiantBlipperBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(new Vector3Modifier(EngineEntityProps.SIZE, NumberOperator.Set, Vector3.One * 240, 0));
}
