/*
 * Turns the recharge names into identifiers in the built-in namespace; the lengths of time
 * themselves are not set here.
 */
namespace Lumo.Vanilla.Identifiers;

/// <summary>How long blueprints recharge.</summary>
public static class VanillaRechargeID
{
    /// <summary>
    /// A real identifier with the name "none", not a null.
    /// </summary>
    public static readonly NamespaceID none = Get(VanillaRechargeNames.none);
    public static readonly NamespaceID shortTime = Get(VanillaRechargeNames.shortTime);
    public static readonly NamespaceID longTime = Get(VanillaRechargeNames.longTime);
    public static readonly NamespaceID veryLongTime = Get(VanillaRechargeNames.veryLongTime);

    public static NamespaceID Get(string name) => new(Global.BuiltinNamespace, name);
}
