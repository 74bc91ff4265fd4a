/*
 * Hides its bearer and takes it out of collisions at late priority, without making it invincible.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Bosses;

[AutoBuffDefinition(VanillaBuffNames.Boss.frankensteinTransforming)]
public class FrankensteinTransformingBuff : UntouchableBuff
{
    public FrankensteinTransformingBuff(string nsp, string name) : base(nsp, name, Priorities.LATE) =>
        AddModifier(new BooleanModifier(VanillaEntityProps.INVISIBLE, true, 0));
}
