/*
 * Multiplies the area's background tint by a colour stored on the buff itself, so the definition
 * fixes no colour.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Levels;

/// <summary>Behind the lawn shows another sky.</summary>
[AutoBuffDefinition(VanillaBuffNames.Level.spiritUniverseNight)]
public class SpiritUniverseNightBuff : BuffDefinition
{
    public static readonly VanillaBuffPropertyMeta<Color> PROP_BACKGROUND_TINT_MULTIPLIER = new("background_tint_multiplier");

    public SpiritUniverseNightBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(ColorModifier.Multiply(LogicAreaProps.BACKGROUND_TINT, PROP_BACKGROUND_TINT_MULTIPLIER, 0));

    /// <summary>
    /// Nothing here writes a starting colour, so whoever gives the buff sets it.
    /// </summary>
    public static void SetBackgroundLightMultiplier(Buff buff, Color value) => buff.SetProperty(PROP_BACKGROUND_TINT_MULTIPLIER, value);
}
