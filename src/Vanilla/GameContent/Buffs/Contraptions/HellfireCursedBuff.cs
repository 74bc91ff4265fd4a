/*
 * Turns the bearer's light pure green, whatever its own colour, and makes it break into
 * hellfire-cursed fragments.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Contraptions;

[AutoBuffDefinition(VanillaBuffNames.Contraption.hellfireCursed)]
public class HellfireCursedBuff : BuffDefinition
{
    public HellfireCursedBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new NamespaceIDModifier(VanillaContraptionProps.FRAGMENT_ID, SetOperator.Set, VanillaFragmentID.hellfireCursed, 0));
        AddModifier(ColorModifier.Override(LogicEntityProps.LIGHT_COLOR, new Color(0, 1, 0), 0));
    }
}
