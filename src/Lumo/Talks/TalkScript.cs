using System.Diagnostics.CodeAnalysis;
using System.Xml.Linq;

namespace Lumo.Talks;

/// <summary>A stage direction: a command and its arguments, with a blank between them.</summary>
public sealed class TalkScript(string function, string[] arguments)
{
    private const char SEPARATOR = ';';

    public string function { get; } = function;
    public string[] arguments { get; } = arguments;

    /// <summary>Every text is a script; an empty one does nothing.</summary>
    public static TalkScript Parse(string text)
    {
        var pieces = text.Trim(' ', SEPARATOR).Split(' ');
        return new TalkScript(pieces[0], pieces[1..]);
    }

    public static bool TryParse(string? text, [NotNullWhen(true)] out TalkScript? script)
    {
        script = text is null ? null : Parse(text);
        return script is not null;
    }

    public static TalkScript[]? ParseArray(string? text) => text is null ? null : [.. text.Split(SEPARATOR).Select(Parse)];
    public static TalkScript[] FromArrayXmlNode(XElement node) => [.. node.GetChildren("script").Select(script => Parse(script.GetInnerText()))];

    public override string ToString() => string.Join(' ', [function, .. arguments]);
}
