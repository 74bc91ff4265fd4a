namespace Lumo.Vanilla.Identifiers;

/// <summary>Dialogues that the rules start.</summary>
public static class VanillaTalkID
{
    public static readonly NamespaceID tutorial = Get("tutorial");
    public static readonly NamespaceID starshardTutorial = Get("starshard_tutorial");
    public static readonly NamespaceID triggerTutorial = Get("trigger_tutorial");
    public static readonly NamespaceID halloween7 = Get("halloween_7");
    public static readonly NamespaceID halloweenFinal = Get("halloween_final");
    public static readonly NamespaceID castle7Boss = Get("castle_7_boss");
    public static readonly NamespaceID palace11Boss = Get("palace_11_boss");

    public static NamespaceID Get(string name) => new(Global.BuiltinNamespace, name);
}
