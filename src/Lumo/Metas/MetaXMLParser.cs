using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>Reads the documents of the content, each kind with its own reader, which the document's path selects.</summary>
public static partial class MetaXMLParser
{
    private const string TALKS = "talks/";

    /// <summary>Whether documents of the path have a reader.</summary>
    public static bool IsKnown(string path) => IsTalk(path) || kinds.ContainsKey(path);

    /// <summary>Reads a document into the mod: its talks, or its list of some kind.</summary>
    public static void LoadDocument(ModResource resource, string path, XDocument document, string defaultNsp)
    {
        if (IsTalk(path))
            resource.TalkMetas.Add(path[TALKS.Length..], TalkMeta.FromXmlDocument(document, defaultNsp));
        else
            LoadMetaList(resource, path, document, defaultNsp);
    }

    /// <summary>Reads the document into the mod's list of its kind, in place of an earlier one. A path of no kind is passed over.</summary>
    public static void LoadMetaList(ModResource resource, string path, XDocument document, string defaultNsp)
    {
        if (!kinds.TryGetValue(path, out var kind))
            return;
        if (document.Root is not { } root || root.Name.LocalName != kind.Root)
            throw new InvalidDataException($"The root element of the document {path} is {document.Root?.Name.LocalName}, not {kind.Root}.");
        XMLReadingReport.Of(root)?.Ask(root);
        kind.Load(resource, root, defaultNsp);
    }

    public static ColliderConstructor LoadColliderConstructor(XElement node) => new(
        node.GetAttribute("name") ?? string.Empty,
        armorSlot: null,
        ReadVector(node.GetChild("size"), 0),
        ReadVector(node.GetChild("offset"), 0),
        ReadVector(node.GetChild("pivot"), 0.5f));

    private static bool IsTalk(string path) => path.StartsWith(TALKS, StringComparison.Ordinal);

    private static Vector3 ReadVector(XElement? node, float missing) => new(
        node?.GetAttributeFloat("x") ?? missing,
        node?.GetAttributeFloat("y") ?? missing,
        node?.GetAttributeFloat("z") ?? missing);
}
