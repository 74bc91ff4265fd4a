namespace Lumo.Foundation;

/// <summary>How the identifier of a model follows from that of a definition: "lumo:cart" is shown by "lumo:entity.cart".</summary>
public static class EngineModelID
{
    public const string TYPE_ENTITY = "entity";
    public const string TYPE_ARMOR = "armor";

    public static string ConcatName(string type, string name) => $"{type}.{name}";
    public static NamespaceID ToModelID(this NamespaceID id, string type) => new(id.SpaceName, ConcatName(type, id.Path));
}
