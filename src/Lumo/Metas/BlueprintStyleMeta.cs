/*
 * Reads the pictures of one card style from XML: a background from the standalone child, and a
 * background with two frame parts from the mobile child. A missing child or attribute leaves null,
 * as no default picture is chosen here. Without a usable id there is no style.
 */
using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>Background and frame of blueprint cards, on the desktop and on the phone.</summary>
public sealed class BlueprintStyleMeta
{
    public required string ID { get; init; }
    public SpriteReference? StandaloneBackground { get; init; }
    public SpriteReference? MobileBackground { get; init; }
    public SpriteReference? MobileFrameTop { get; init; }
    public SpriteReference? MobileFrameBottom { get; init; }

    public static BlueprintStyleMeta? FromXmlNode(XElement node, string defaultNsp)
    {
        if (!node.TryGetAttributeName("id", "The ID of a BlueprintStyleMeta is invalid.", out var id))
            return null;
        // Looked up once for the three mobile pictures; if it is null, they are null too.
        var mobile = node.GetChild("mobile");
        return new BlueprintStyleMeta
        {
            ID = id,
            StandaloneBackground = node.GetChild("standalone")?.GetAttributeSpriteReference("background", defaultNsp),
            MobileBackground = mobile?.GetAttributeSpriteReference("background", defaultNsp),
            MobileFrameTop = mobile?.GetAttributeSpriteReference("frameTop", defaultNsp),
            MobileFrameBottom = mobile?.GetAttributeSpriteReference("frameBottom", defaultNsp),
        };
    }
}
