using System.Xml.Linq;

namespace Lumo.House.Tests;

/// <summary>Code that nothing here calls is either dead or there for mods and later content. src/ForMods.txt tells which.</summary>
public sealed class PublicFaceTests
{
    [Fact]
    public void What_the_game_does_not_use_itself_is_told_from_living_code()
    {
        var top = FindCheckout();
        var list = Path.Combine(top, "src", "ForMods.txt");
        var head = File.ReadLines(list).TakeWhile(static line => line.StartsWith('#')).ToList();
        var told = File.ReadLines(list).Skip(head.Count).ToList();

        var unused = new Library(AppContext.BaseDirectory).FindUnused(GetNamesInContent(Path.Combine(top, "content"))).ToList();

        var changed = Path.Combine(AppContext.BaseDirectory, "ForMods.txt");
        File.WriteAllLines(changed, [.. head, .. unused]);
        var differences = unused.Except(told).Select(static line => "+ " + line).Concat(told.Except(unused).Select(static line => "- " + line)).ToList();
        Assert.True(differences.Count == 0, $"""
            Take out what nobody needs. If the rest is meant for mods and later content, copy {changed} to {list}.
            {string.Join('\n', differences)}
            """);
    }

    // Templates and documents call components and their fields by name.
    private static HashSet<string> GetNamesInContent(string folder) => Directory.EnumerateFiles(folder, "*.xml", SearchOption.AllDirectories)
        .SelectMany(static file => XDocument.Load(file).Descendants())
        .SelectMany(static element => element.Attributes().Select(static attribute => attribute.Name.LocalName).Append(element.Name.LocalName))
        .ToHashSet(StringComparer.OrdinalIgnoreCase);

    private static string FindCheckout()
    {
        var top = AppContext.BaseDirectory;
        while (!File.Exists(Path.Combine(top, "publish")))
            top = Path.GetDirectoryName(top)!;
        return top;
    }
}
