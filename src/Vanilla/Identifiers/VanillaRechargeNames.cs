/*
 * Holds the recharge names as constants, shared with VanillaRechargeID.
 */
namespace Lumo.Vanilla.Identifiers;

public static class VanillaRechargeNames
{
    public const string none = "none";
    /// <summary>
    /// "short" and "long" are C# keywords, so the members add "Time" while the strings stay bare.
    /// </summary>
    public const string shortTime = "short";
    public const string longTime = "long";
    public const string veryLongTime = "very_long";
}
