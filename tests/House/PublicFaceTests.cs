/*
 * Compares what the compiled game leaves unused with the list in src/ForMods.txt, and fails on a
 * difference either way. Names are gathered from the XML content first and handed to Library
 * before it is asked, since templates may use what no code mentions. The fresh list is written
 * beside the tests whatever the outcome, with the old heading, so it can replace the old one
 * whole.
 */
using System.Text.RegularExpressions;
using System.Xml.Linq;

namespace Lumo.House.Tests;

/// <summary>Code that nothing here calls is either dead or there for mods and later content. src/ForMods.txt tells which.</summary>
public sealed partial class PublicFaceTests
{
    [GeneratedRegex(@"\b[A-Z]\w+\.[A-Z]\w+")]
    private static partial Regex Call { get; }

    [Fact]
    public void What_the_game_does_not_use_itself_is_told_from_living_code()
    {
        var top = FindCheckout();
        var list = Path.Combine(top, "src", "ForMods.txt");
        // Only the unbroken run of # lines at the top is heading. Any line after it is compared,
        // even one that starts with #.
        var head = File.ReadLines(list).TakeWhile(static line => line.StartsWith('#')).ToList();
        var told = File.ReadLines(list).Skip(head.Count).ToList();

        var library = new Library(AppContext.BaseDirectory);
        library.AddUses(GetNamesInContent(Path.Combine(top, "content")));
        var unused = library.FindUnused().ToList();

        var changed = Path.Combine(AppContext.BaseDirectory, "ForMods.txt");
        File.WriteAllLines(changed, [.. head, .. unused]);
        // Compares as sets, so order does not matter. A type whose members changed shows up twice:
        // "+ A: X" for now and "- A: X Y" for the list.
        var differences = unused.Except(told).Select(static line => "+ " + line).Concat(told.Except(unused).Select(static line => "- " + line)).ToList();
        Assert.True(differences.Count == 0, $"""
            Take out what nobody needs. If the rest is meant for mods and later content, copy {changed} to {list}.
            {string.Join('\n', differences)}
            """);
    }

    // Components begin with a capital, and what stands in them are their members.
    private static HashSet<string> GetNamesInContent(string folder)
    {
        var elements = Directory.EnumerateFiles(folder, "*.xml", SearchOption.AllDirectories)
            .SelectMany(static file => XDocument.Load(file).Descendants()).ToList();
        var components = elements.Where(static element => char.IsUpper(element.Name.LocalName[0])).ToList();
        return
        [
            .. components.Select(static component => component.Name.LocalName),
            .. components.SelectMany(static component => component.Attributes().Select(member => $"{component.Name}.{member.Name}")),
            .. components.SelectMany(static component => component.Elements().Select(member => $"{component.Name}.{member.Name}")),
            .. elements.Attributes().Select(static attribute => Call.Match(attribute.Value).Value),
        ];
    }

    private static string FindCheckout()
    {
        var top = AppContext.BaseDirectory;
        // Looks for a file of that name, not a folder. Above the root the path becomes null and
        // Path.Combine throws, so the search cannot go on forever.
        while (!File.Exists(Path.Combine(top, "publish")))
            top = Path.GetDirectoryName(top)!;
        return top;
    }
}
