/*
 * Names the card styles as identifiers in the built-in namespace; Get builds one from any other
 * name.
 */
namespace Lumo.Logic.Blueprints;

/// <summary>How blueprint cards look.</summary>
public static class LogicBlueprintStyles
{
    public static readonly NamespaceID normal = Get("normal");
    public static readonly NamespaceID commandBlock = Get("command_block");
    public static readonly NamespaceID upgrade = Get("upgrade");

    public static NamespaceID Get(string name) => new(Global.BuiltinNamespace, name);
}
