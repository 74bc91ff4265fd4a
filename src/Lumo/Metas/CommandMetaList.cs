using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>How the console presents a mod's commands, which code defines.</summary>
public sealed class CommandMetaList(CommandMeta[] metas)
{
    public CommandMeta[] metas { get; } = metas;

    public static CommandMetaList FromXmlNode(XElement node, string defaultNsp) =>
        new(node.GetChildren().ReadEach(n => CommandMeta.FromXmlNode(n, defaultNsp)));
}
