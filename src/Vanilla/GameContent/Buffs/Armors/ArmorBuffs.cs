/*
 * Defines buffs that change a piece of armor, either its look or its maximum health. Each sets up
 * its modifiers once in the constructor and keeps no code that runs later; only the red flash ends
 * by a countdown, which its base class runs.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Armors;

/// <summary>Flashes red when hit.</summary>
[AutoBuffDefinition(VanillaBuffNames.Armor.armorDamageColor)]
public class ArmorDamageColorBuff : CountdownBuffDefinition
{
    public static readonly VanillaBuffPropertyMeta<int> PROP_TIMEOUT = new("Timeout");

    private const int TIME = 2;

    /// <summary>
    /// The base gets both the property that holds the countdown and its starting length of 2.
    /// </summary>
    public ArmorDamageColorBuff(string nsp, string name) : base(nsp, name, PROP_TIMEOUT, TIME) =>
        AddModifier(new ColorModifier(EngineArmorProps.COLOR_OFFSET, new Color(1, 0, 0, 0.5f), 0));
}

[AutoBuffDefinition(VanillaBuffNames.Armor.darkMatterArmorInvisible)]
public class DarkMatterArmorInvisibleBuff : BuffDefinition
{
    /// <summary>
    /// Only alpha is multiplied by 0; the three color channels keep their values.
    /// </summary>
    public DarkMatterArmorInvisibleBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(ColorModifier.Multiply(EngineArmorProps.TINT, new Color(1, 1, 1, 0), 0));
}

[AutoBuffDefinition(VanillaBuffNames.Armor.bigTroubleArmor)]
public class BigTroubleArmorBuff : BuffDefinition
{
    /// <summary>
    /// Armor with 100 maximum health gets 400.
    /// </summary>
    public BigTroubleArmorBuff(string nsp, string name) : base(nsp, name) => AddModifier(new ArmorMaxHealthModifier(NumberOperator.Multiply, 4, 0));
}

[AutoBuffDefinition(VanillaBuffNames.Armor.littleZombieArmor)]
public class LittleZombieArmorBuff : BuffDefinition
{
    /// <summary>
    /// Armor with 100 maximum health gets 25.
    /// </summary>
    public LittleZombieArmorBuff(string nsp, string name) : base(nsp, name) => AddModifier(new ArmorMaxHealthModifier(NumberOperator.Multiply, 0.25f, 0));
}

[AutoBuffDefinition(VanillaBuffNames.Armor.iZombieSkeletonWarriorArmor)]
public class IZombieSkeletonWarriorArmorBuff : BuffDefinition
{
    /// <summary>
    /// Armor with 100 maximum health gets 300.
    /// </summary>
    public IZombieSkeletonWarriorArmorBuff(string nsp, string name) : base(nsp, name) => AddModifier(new ArmorMaxHealthModifier(NumberOperator.Multiply, 3, 0));
}
