/*
 * Gathers what the script nodes of talks name and reports the names behind which nothing stands.
 * Read adds to one shared list, document after document, and FindMissing then goes through that
 * list, so it knows only what was read before it is enumerated.
 */
using System.Xml.Linq;

namespace Lumo.ContentCheck;

/// <summary>What the stage directions of talks name: pictures, sounds, music and people.</summary>
internal sealed class TalkDirections
{
    private readonly List<(XElement Node, string Kind, string Name)> named = [];

    public void Read(XDocument document)
    {
        foreach (var node in document.Descendants("script"))
        {
            var script = TalkScript.Parse(node.Value);
            // A direction with too few arguments is passed over: "loopsound" with a single
            // argument has index 1 against length 1 and leaves no name.
            if (GetKind(script) is var (kind, index) && index < script.arguments.Length)
                named.Add((node, kind, script.arguments[index]));
        }
    }

    /// <summary>
    /// Pictures are looked for as files in the art folder, the other kinds in the catalogue.
    /// </summary>
    public IEnumerable<MissingContent> FindMissing(Catalogue catalogue, string folder) =>
        from thing in named
        let id = NamespaceID.Parse(thing.Name, Global.BuiltinNamespace)
        where thing.Kind == "sprite" ? !File.Exists($"{folder}/art/{id.Path}.svg") : catalogue.GetStrangers(thing.Kind, [id]).Any()
        select MissingContent.At(thing.Node, thing.Kind, id.Path);

    private static (string Kind, int Index)? GetKind(TalkScript script) => (script.function, script.arguments.FirstOrDefault()) switch
    {
        ("playsound", _) => ("sound", 0),
        ("loopsound", _) => ("sound", 1),
        ("music", "play") => ("music", 1),
        ("item", "show") or ("foreground" or "background", "change") => ("sprite", 1),
        ("character", not ("leaveall" or "clear" or "init")) => ("talk character", 1),
        _ => null,
    };
}
