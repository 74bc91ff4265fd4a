/*
 * Tints armor with a half-strength red offset for a countdown of 2, which the base class runs on
 * the timeout property passed to it.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Armors;

/// <summary>Flashes red when hit.</summary>
[AutoBuffDefinition(VanillaBuffNames.Armor.armorDamageColor)]
public class ArmorDamageColorBuff : CountdownBuffDefinition
{
    public static readonly VanillaBuffPropertyMeta<int> PROP_TIMEOUT = new("Timeout");

    private const int TIME = 2;

    public ArmorDamageColorBuff(string nsp, string name) : base(nsp, name, PROP_TIMEOUT, TIME) =>
        AddModifier(new ColorModifier(EngineArmorProps.COLOR_OFFSET, new Color(1, 0, 0, 0.5f), 0));
}
