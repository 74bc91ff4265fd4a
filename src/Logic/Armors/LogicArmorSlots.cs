namespace Lumo.Logic.Armors;

/// <summary>The two places where every body can wear armor.</summary>
public static class LogicArmorSlots
{
    /// <summary>Hit by all damage that does not aim at a shield.</summary>
    public static readonly NamespaceID main = Get("main");
    public static readonly NamespaceID shield = Get("shield");

    public static NamespaceID Get(string name) => new(Global.BuiltinNamespace, name);
}
