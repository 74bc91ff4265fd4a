namespace Lumo.Vanilla.Identifiers;

/// <summary>Kinds of enemies that some contraptions counter.</summary>
public static class VanillaCounterTagID
{
    public static readonly NamespaceID lowEnemy = Get("low_enemy");
    public static readonly NamespaceID flyingEnemy = Get("flying_enemy");

    public static NamespaceID Get(string name) => new(Global.BuiltinNamespace, name);
}
