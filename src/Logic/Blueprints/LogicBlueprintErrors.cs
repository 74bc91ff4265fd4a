/*
 * Names the reasons that GetPickError can give, as identifiers in the built-in namespace, which
 * CanPick turns into messages.
 */
namespace Lumo.Logic.Blueprints;

/// <summary>Why a blueprint cannot be picked.</summary>
public static class LogicBlueprintErrors
{
    public static readonly NamespaceID invalid = Get("invalid");
    public static readonly NamespaceID recharging = Get("recharging");
    public static readonly NamespaceID notEnoughEnergy = Get("not_enough_energy");

    public static NamespaceID Get(string name) => new(Global.BuiltinNamespace, name);
}
