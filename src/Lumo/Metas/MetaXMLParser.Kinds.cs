using System.Xml.Linq;

namespace Lumo.Metas;

public static partial class MetaXMLParser
{
    private sealed record Kind(string Root, Action<ModResource, XElement, string> Load);

    private static readonly Dictionary<string, Kind> kinds = new(StringComparer.Ordinal)
    {
        ["unlocks"] = new("unlocks", (mod, root, nsp) => mod.UnlockMetaList = UnlockMetaList.FromXmlNode(root, nsp)),
    };
}
