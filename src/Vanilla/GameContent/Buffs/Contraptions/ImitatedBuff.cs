/*
 * Draws its bearer in greyscale and turns its light white.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Contraptions;

/// <summary>A copy, and grey as one.</summary>
[AutoBuffDefinition(VanillaBuffNames.Contraption.imitated)]
public class ImitatedBuff : BuffDefinition
{
    public ImitatedBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new BooleanModifier(LogicEntityProps.GRAYSCALE, true, 0));
        // The late priority puts white over colours set at priority 0, such as the green of
        // HellfireCursedBuff.
        AddModifier(ColorModifier.Override(LogicEntityProps.LIGHT_COLOR, Color.White, Priorities.LATE));
    }
}
