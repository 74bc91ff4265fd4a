using System.Xml.Linq;

namespace Lumo.Platform.Documents;

/// <summary>The file that an element was written in; its children come from there too. Documents are marked with it as they are read.</summary>
public sealed record DocumentSource(string File)
{
    public static string GetFile(XObject node) =>
        node.Annotation<DocumentSource>()?.File
            ?? (node.Parent is { } parent ? GetFile(parent) : node.Document?.Annotation<DocumentSource>()?.File ?? string.Empty);
}
