/*
 * Builds the identifiers of statistic categories in the built-in namespace; the path names the
 * category, and the field's name has no effect on it.
 */
namespace Lumo.Logic.Identifiers;

/// <summary>The statistics that the framework itself keeps.</summary>
public static class LogicStats
{
    public static readonly NamespaceID CATEGORY_ENEMY_NEUTRALIZE = Get("enemy_neutralize");
    public static readonly NamespaceID CATEGORY_MAX_ENDLESS_FLAGS = Get("max_endless_flags");

    public static NamespaceID Get(string name) => new(Global.BuiltinNamespace, name);
}
