namespace Lumo.Logic.Identifiers;

/// <summary>The pieces of music that the framework itself plays.</summary>
public static class LogicMusicID
{
    public static readonly NamespaceID mainmenu = Get("mainmenu");
    public static readonly NamespaceID choosing = Get("choosing");

    public static NamespaceID Get(string name) => new(Global.BuiltinNamespace, name);
}
