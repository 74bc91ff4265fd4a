using System.Xml;
using System.Xml.Linq;

namespace Lumo.Platform.Documents;

/// <summary>XML documents by name. What is wrong in them is logged and kept, and reading goes on.</summary>
public sealed class DocumentFolder(string? folder = null)
{
    private readonly Dictionary<string, string> own = [];
    private readonly List<Mistake> mistakes = [];

    public IReadOnlyList<Mistake> Mistakes => mistakes;

    public IEnumerable<string> Names => folder is null || !Directory.Exists(folder)
        ? own.Keys
        : own.Keys.Concat(Directory.EnumerateFiles(folder, "*.xml", SearchOption.AllDirectories)
            .Select(file => Path.GetRelativePath(folder, file)[..^4].Replace('\\', '/'))).Distinct().Order(StringComparer.Ordinal);

    /// <summary>Adds a document that lies in no file.</summary>
    public void Add(string name, string xml) => own[name] = xml;

    /// <summary>The root of a document; null where it is missing or broken, which is logged.</summary>
    public XElement? Read(string name, XObject? from = null)
    {
        var isOwn = own.TryGetValue(name, out var text);
        var file = isOwn ? name : $"{folder}/{name}.xml";
        try
        {
            var document = isOwn ? XDocument.Parse(text!, LoadOptions.SetLineInfo) : Load(file);
            document.AddAnnotation(new DocumentSource(file));
            return document.Root;
        }
        catch (XmlException e)
        {
            Report(new Mistake(file, e.LineNumber, "", e.Message));
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            var message = $"there is no document \"{name}\"";
            Report(from is null ? new Mistake(file, 0, "", message) : new Mistake(from, message));
        }
        return null;
    }

    public void Report(XObject at, string message) => Report(new Mistake(at, message));

    private void Report(Mistake mistake)
    {
        // What others extend is read again for each of them.
        if (mistakes.Contains(mistake))
            return;
        mistakes.Add(mistake);
        Log.LogError(mistake);
    }

    private static XDocument Load(string file)
    {
        using var stream = File.OpenRead(file);
        return XDocument.Load(stream, LoadOptions.SetLineInfo);
    }
}
