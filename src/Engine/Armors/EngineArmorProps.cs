/*
 * Declares the keys of engine-read armor properties, with typed accessors over Armor.GetProperty
 * and SetProperty. Reads include buffs unless ignoreBuffs is set.
 */
namespace Lumo.Engine.Armors;

/// <summary>The armor properties that the engine itself reads.</summary>
[PropertyRegistryRegion("armor")]
public static class EngineArmorProps
{
    public static readonly PropertyMeta<Color> TINT = new("tint", Color.White);
    public static readonly PropertyMeta<Color> COLOR_OFFSET = new("colorOffset");
    /// <summary>
    /// Armor.OnPropertyChanged compares against this key to rescale health.
    /// </summary>
    public static readonly PropertyMeta<float> MAX_HEALTH = new("maxHealth");
    /// <summary>The material that takes the damage.</summary>
    public static readonly PropertyMeta<NamespaceID> SHELL = new("shell");

    public static Color GetTint(this Armor armor, bool ignoreBuffs = false) => armor.GetProperty(TINT, ignoreBuffs);
    public static void SetTint(this Armor armor, Color value) => armor.SetProperty(TINT, value);

    public static Color GetColorOffset(this Armor armor, bool ignoreBuffs = false) => armor.GetProperty(COLOR_OFFSET, ignoreBuffs);
    public static void SetColorOffset(this Armor armor, Color value) => armor.SetProperty(COLOR_OFFSET, value);

    /// <summary>
    /// Gives a new armor its starting health and caps it each tick, so buffs on the maximum count
    /// in both.
    /// </summary>
    public static float GetMaxHealth(this Armor armor, bool ignoreBuffs = false) => armor.GetProperty(MAX_HEALTH, ignoreBuffs);

    /// <summary>
    /// Null when no shell is set; GetShellDefinition then gives null too.
    /// </summary>
    public static NamespaceID? GetShellID(this Armor armor, bool ignoreBuffs = false) => armor.GetProperty(SHELL, ignoreBuffs);
    /// <summary>
    /// Reads the value of the kind itself, without an armor and so without buffs.
    /// </summary>
    public static NamespaceID? GetShellID(this ArmorDefinition definition) => definition.GetProperty(SHELL);
}
