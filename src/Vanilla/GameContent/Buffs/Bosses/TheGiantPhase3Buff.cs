/*
 * Multiplies its bearer's maximum health by 0.4, so 1000 becomes 400.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Bosses;

[AutoBuffDefinition(VanillaBuffNames.Boss.theGiantPhase3)]
public class TheGiantPhase3Buff : BuffDefinition
{
    public TheGiantPhase3Buff(string nsp, string name) : base(nsp, name) => AddModifier(new MaxHealthModifier(NumberOperator.Multiply, 0.4f, 0));
}
