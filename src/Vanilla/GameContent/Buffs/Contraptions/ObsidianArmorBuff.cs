/*
 * Multiplies maximum health by 2.5, so 400 becomes 1000, and swaps the bearer's fragments for
 * obsidian armor ones, for as long as it stays.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Contraptions;

/// <summary>A coat of netherite.</summary>
[AutoBuffDefinition(VanillaBuffNames.Contraption.obsidianArmor)]
public class ObsidianArmorBuff : BuffDefinition
{
    public ObsidianArmorBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new MaxHealthModifier(NumberOperator.Multiply, 2.5f, 0));
        AddModifier(new NamespaceIDModifier(VanillaContraptionProps.FRAGMENT_ID, SetOperator.Set, VanillaFragmentID.obsidianArmor, 0));
    }
}
