using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>A model: its template, how it is set up, and how it is photographed for cards.</summary>
public sealed class ModelMeta
{
    public required string Name { get; init; }
    /// <summary>What it stands for, such as "entity".</summary>
    public required string Type { get; init; }
    public NamespaceID? Path { get; init; }
    public bool Shot { get; init; }
    /// <summary>These four are pixels of the picture.</summary>
    public int Width { get; init; }
    public int Height { get; init; }
    public float XOffset { get; init; }
    public float YOffset { get; init; }
    public NamespaceID? ArmorConfigID { get; init; }
    public required AnimatorParameter[] AnimatorParameters { get; init; }
    public bool UpdateAnimatorOnShot { get; init; }
    public required IReadOnlyDictionary<string, object?> ModelProperties { get; init; }

    public static ModelMeta FromXmlNode(XElement node, string defaultNsp)
    {
        var animator = node.GetChild("animator");
        return new ModelMeta
        {
            Name = node.GetAttribute("name") ?? string.Empty,
            Type = node.GetAttribute("type") ?? string.Empty,
            Path = node.GetAttributeNamespaceID("path", defaultNsp),
            Shot = node.GetAttributeBool("shot") ?? true,
            Width = node.GetAttributeInt("width") ?? 64,
            Height = node.GetAttributeInt("height") ?? 64,
            XOffset = node.GetAttributeFloat("xOffset") ?? 0,
            YOffset = node.GetAttributeFloat("yOffset") ?? 0,
            ArmorConfigID = node.GetChild("armorconfig") is { } config && NamespaceID.TryParse(config.GetInnerText(), defaultNsp, out var id) ? id : null,
            AnimatorParameters = animator?.GetChild("parameters")?.GetChildren().ReadEach(n => AnimatorParameter.FromXmlNode(n, defaultNsp)) ?? [],
            UpdateAnimatorOnShot = animator?.GetAttributeBool("updateOnShot") ?? false,
            ModelProperties = XMLHelper.ToPropertyDictionary(node.GetChild("properties"), defaultNsp),
        };
    }

    /// <summary>The path of the model's identifier.</summary>
    public string GetPath() => EngineModelID.ConcatName(Type, Name);
}
