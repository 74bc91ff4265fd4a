namespace Lumo.Logic.Levels;

/// <summary>What areas have in common, for whoever asks "is there water here?".</summary>
public static class LogicAreaTags
{
    public static readonly NamespaceID day = Get("day");
    public static readonly NamespaceID night = Get("night");
    public static readonly NamespaceID water = Get("water");
    public static readonly NamespaceID noWater = Get("no_water");

    public static NamespaceID Get(string name) => new(Global.BuiltinNamespace, name);
}
