/*
 * Hides armor by multiplying the alpha of its tint by 0, leaving its color channels alone.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Armors;

[AutoBuffDefinition(VanillaBuffNames.Armor.darkMatterArmorInvisible)]
public class DarkMatterArmorInvisibleBuff : BuffDefinition
{
    public DarkMatterArmorInvisibleBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(ColorModifier.Multiply(EngineArmorProps.TINT, new Color(1, 1, 1, 0), 0));
}
