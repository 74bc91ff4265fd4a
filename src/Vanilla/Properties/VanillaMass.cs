/*
 * Named mass levels that serve as exponents of two in GetKnockbackMultiplier.
 */
namespace Lumo.Vanilla.Properties;

/// <summary>How heavy an entity is.</summary>
public static class VanillaMass
{
    public const int VERY_LIGHT = -2;
    public const int LIGHT = -1;
    public const int MEDIUM = 0;
    public const int HEAVY = 1;
    /// <summary>
    /// Even a strong blow yields 2 - 2^(2 * 0.5) = 0.
    /// </summary>
    public const int VERY_HEAVY = 2;
}
