/*
 * Sets water interaction to none, at late priority so that it comes after changes made at 0.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Contraptions;

[AutoBuffDefinition(VanillaBuffNames.Contraption.carriedByLilyPad)]
public class CarriedByLilyPadBuff : BuffDefinition
{
    public CarriedByLilyPadBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(new IntModifier(VanillaEntityProps.WATER_INTERACTION, IntegerOperator.Set, WaterInteraction.NONE, Priorities.LATE));
}
