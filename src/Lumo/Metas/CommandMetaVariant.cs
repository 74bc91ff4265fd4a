using System.Text;
using System.Xml.Linq;

namespace Lumo.Metas;

/// <summary>One way to write a command: its name, perhaps a fixed word, then parameters.</summary>
public sealed class CommandMetaVariant : ICommandVariantMeta
{
    public required string Subname { get; init; }
    public required string Description { get; init; }
    public required CommandMetaParam[] Parameters { get; init; }

    ICommandParameterMeta[] ICommandVariantMeta.Parameters => Parameters;

    public static CommandMetaVariant FromXmlNode(XElement node, string defaultNsp) => new()
    {
        Subname = node.GetAttribute("subname") ?? string.Empty,
        Description = node.GetChild("description")?.GetInnerText() ?? string.Empty,
        Parameters = node.GetChild("params")?.GetChildren("param").ReadEach(n => CommandMetaParam.FromXmlNode(n, defaultNsp)) ?? [],
    };

    /// <summary>The line to type, with optional parameters in square brackets.</summary>
    public string GetGrammarText(string commandName)
    {
        var text = new StringBuilder("/").Append(commandName);
        if (Subname.Length > 0)
            text.Append(' ').Append(Subname);
        foreach (var parameter in Parameters)
            text.Append(parameter.Optional ? $" [{parameter.Name}]" : $" <{parameter.Name}>");
        return text.ToString();
    }
}
