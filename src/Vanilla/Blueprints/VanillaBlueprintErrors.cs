namespace Lumo.Vanilla.Blueprints;

/// <summary>Why the base content disables blueprints and tools.</summary>
public static class VanillaBlueprintErrors
{
    public static readonly NamespaceID tutorial = Get("tutorial");
    public static readonly NamespaceID decrepify = Get("decrepify");
    public static readonly NamespaceID locked = Get("locked");

    public static NamespaceID Get(string name) => new(VanillaMod.spaceName, name);
}
