/*
 * Builds the identifiers of held items by joining the names in LogicHeldItemNames with the
 * built-in namespace.
 */
namespace Lumo.Logic.HeldItems;

/// <summary>The held items that the framework itself knows.</summary>
public static class LogicHeldTypes
{
    public static readonly NamespaceID pickaxe = Get(LogicHeldItemNames.pickaxe);
    public static readonly NamespaceID starshard = Get(LogicHeldItemNames.starshard);
    public static readonly NamespaceID trigger = Get(LogicHeldItemNames.trigger);
    public static readonly NamespaceID sword = Get(LogicHeldItemNames.sword);
    public static readonly NamespaceID none = Get(LogicHeldItemNames.none);
    /// <summary>
    /// LogicHeldItemExt compares the held type with this and with conveyor to learn whether a seed
    /// pack index counts slots or conveyor places.
    /// </summary>
    public static readonly NamespaceID blueprint = Get(LogicHeldItemNames.blueprint);
    public static readonly NamespaceID conveyor = Get(LogicHeldItemNames.conveyor);

    public static NamespaceID Get(string name) => new(Global.BuiltinNamespace, name);
}
