/*
 * Doubles production speed by a plain factor, so a speed of 1.5 becomes 3.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Contraptions;

[AutoBuffDefinition(VanillaBuffNames.Contraption.darkMatterProduction)]
public class DarkMatterProductionBuff : BuffDefinition
{
    public DarkMatterProductionBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(new FloatModifier(VanillaEntityProps.PRODUCE_SPEED, NumberOperator.Multiply, 2, 0));
}
