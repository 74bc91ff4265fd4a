/*
 * Describes one parameter of a command, read from XML and shown to the player. Type and IDType
 * stay plain strings and are not checked on reading, so GetTypeName needs an answer for words it
 * does not know.
 */
using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>A parameter of a command.</summary>
public sealed class CommandMetaParam : ICommandParameterMeta
{
    /// <summary>
    /// Documents write these words in the type attribute, so a changed value no longer matches
    /// them. GetTypeName compares exactly, case included.
    /// </summary>
    public const string TYPE_BOOL = "bool";
    public const string TYPE_INT = "int";
    public const string TYPE_FLOAT = "float";
    public const string TYPE_COMMAND = "command";
    public const string TYPE_ID = "id";

    public const string ID_TYPE_ENTITY = "entity";
    public const string ID_TYPE_SEED = "seed";
    public const string ID_TYPE_ARMOR = "armor";
    public const string ID_TYPE_STAGE = "stage";
    public const string ID_TYPE_AREA = "area";
    public const string ID_TYPE_ARMOR_SLOT = "armor_slot";
    public const string ID_TYPE_ARTIFACT = "artifact";
    public const string ID_TYPE_I_ZOMBIE_LAYOUT = "i_zombie_layout";
    public const string ID_TYPE_UNLOCK = "unlock";
    public const string ID_TYPE_CHAPTER_TRANSITION = "chapter_transition";

    public required string Name { get; init; }
    public required string Type { get; init; }
    /// <summary>
    /// Empty when the attribute is missing, whatever the type is.
    /// </summary>
    public required string IDType { get; init; }
    public bool Optional { get; init; }
    public required string Description { get; init; }

    /// <summary>
    /// The description is the element's own inner text, whereas commands and variants keep theirs
    /// in a description child.
    /// </summary>
    public static CommandMetaParam FromXmlNode(XElement node, string defaultNsp) => new()
    {
        Name = node.GetAttribute("name") ?? string.Empty,
        Type = node.GetAttribute("type") ?? string.Empty,
        IDType = node.GetAttribute("idType") ?? string.Empty,
        Optional = node.GetAttributeBool("optional") ?? false,
        Description = node.GetInnerText(),
    };

    public string GetName() => Name;
    public string GetDescription() => Description;

    /// <summary>
    /// Gives the Chinese label to display. A type added above needs an arm here, or it is labelled
    /// unknown, as an empty type is.
    /// </summary>
    public string GetTypeName() => Type switch
    {
        TYPE_COMMAND => "命令",
        TYPE_ID => "ID",
        TYPE_BOOL => "真值",
        TYPE_INT => "整数",
        TYPE_FLOAT => "实数",
        _ => "未知",
    };
}
