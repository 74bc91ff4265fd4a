using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>A look of the level's progress bar.</summary>
public sealed class ProgressBarMeta
{
    public required string ID { get; init; }
    public required string Type { get; init; }
    public Vector2 Size { get; init; }
    public SpriteReference? BackgroundSprite { get; init; }
    public SpriteReference? BarSprite { get; init; }
    public SpriteReference? ForegroundSprite { get; init; }
    public bool FromLeft { get; init; }
    public ProgressBarMode BarMode { get; init; }
    /// <summary>Left, bottom, right, top.</summary>
    public Vector4 Padding { get; init; }
    public SpriteReference? IconSprite { get; init; }
    public Vector2 TextOffset { get; init; }

    public static ProgressBarMeta? FromXmlNode(XElement node, string defaultNsp)
    {
        if (!node.TryGetAttributeName("id", "The id of a ProgressBarMeta is invalid.", out var id))
            return null;
        var (bar, padding, text) = (node.GetChild("bar"), node.GetChild("padding"), node.GetChild("text"));
        return new ProgressBarMeta
        {
            ID = id,
            Type = node.GetAttribute("type") ?? string.Empty,
            Size = new(node.GetAttributeInt("width") ?? 0, node.GetAttributeInt("height") ?? 0),
            BackgroundSprite = node.GetChild("background")?.GetAttributeSpriteReference("sprite", defaultNsp),
            BarSprite = bar?.GetAttributeSpriteReference("sprite", defaultNsp),
            ForegroundSprite = node.GetChild("foreground")?.GetAttributeSpriteReference("sprite", defaultNsp),
            FromLeft = bar?.GetAttributeBool("fromLeft") ?? false,
            BarMode = ParseBarMode(bar?.GetAttribute("mode")),
            Padding = new(Read(padding, "left"), Read(padding, "bottom"), Read(padding, "right"), Read(padding, "top")),
            IconSprite = node.GetChild("icon")?.GetAttributeSpriteReference("sprite", defaultNsp),
            TextOffset = new(Read(text, "xOffset"), Read(text, "yOffset")),
        };
    }

    public static ProgressBarMode ParseBarMode(string? text) => text == "filled" ? ProgressBarMode.Filled : ProgressBarMode.Sliced;

    private static float Read(XElement? node, string name) => node?.GetAttributeFloat(name) ?? 0;
}
