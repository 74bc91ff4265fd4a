/*
 * Gathers a mod's store content from the sections of one node; a missing section gives an empty
 * array, or null for the talks.
 */
using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>What a mod brings to the store.</summary>
public sealed class StoreMetaList
{
    public required StorePresetMeta[] Presets { get; init; }
    /// <summary>Stories that can begin when the player enters.</summary>
    public LoreTalkMetaList? LoreTalks { get; init; }
    public required StoreChatGroupMeta[] Chats { get; init; }
    public required ProductMeta[] Products { get; init; }

    public static StoreMetaList FromXmlNode(XElement node, string defaultNsp) => new()
    {
        Presets = node.GetChild("presets")?.GetChildren("preset").ReadEach(n => StorePresetMeta.FromXmlNode(n, defaultNsp)) ?? [],
        LoreTalks = node.GetChild("talks") is { } talks ? LoreTalkMetaList.FromXmlNode(talks, defaultNsp) : null,
        Chats = node.GetChild("chats")?.GetChildren("group").ReadEach(n => StoreChatGroupMeta.FromXmlNode(n, defaultNsp)) ?? [],
        Products = node.GetChild("products") is { } products ? ReadProducts(products, defaultNsp) : [],
    };

    private static ProductMeta[] ReadProducts(XElement node, string defaultNsp)
    {
        // The place counts among all child elements, not just products: a product after one other
        // element gets 1, not 0. The keys are the XElement objects themselves, so GetChildren has
        // to return the same objects or the lookup throws.
        var places = node.Elements().Index().ToDictionary(item => item.Item, item => item.Index);
        return [.. node.GetChildren("product").Select(n => ProductMeta.FromXmlNode(n, defaultNsp, places[n]))];
    }
}
