/*
 * Looks for content that exists but that nothing brings into the game: behaviours, named
 * identifiers, screen components and drawings. Each of the four searches gathers a set of
 * everything that is used, from documents, code or plain text, and reports what is left over.
 * FindUnused joins them, and Find in turn joins that with the other rules. The searches share the
 * code scan and the behaviour table but do not depend on each other's order.
 */
using System.Reflection;
using System.Text.RegularExpressions;
using System.Xml.Linq;
using Lumo.Engine.Definitions;
using Lumo.Platform.Scenes;

namespace Lumo.ContentCheck.Contract;

/// <summary>What somebody made, and that is nowhere in the game.</summary>
internal sealed partial class ContractCheck
{
    private IEnumerable<MissingContent> FindUnused() => [.. FindUnusedBehaviours(), .. FindUnusedNames(), .. FindUnusedComponents(), .. FindUnusedDrawings()];

    private IEnumerable<MissingContent> FindUnusedBehaviours()
    {
        var used = Entities.SelectMany(entity => entity.Behaviours).ToHashSet();
        // The table is keyed by ID, so a class with two definitions can be in use under one and
        // reported under the other.
        foreach (var (id, behaviour) in behaviours.Where(behaviour => !used.Contains(behaviour.Key)))
            yield return new MissingContent("unused", behaviour.Type.Name, behaviour.Type.Name, Message: $"no entity has the behaviour {id.Path}");
    }

    private IEnumerable<MissingContent> FindUnusedNames()
    {
        // What only describes a thing does not bring it into the game.
        string[] descriptions = ["models", "almanac", "fragments", "stats", "spawns"];
        var named = reports.SelectMany(report => report.Identifiers)
            .Where(id => !descriptions.Contains(id.Value.Node.Document?.Root?.Name.LocalName)).Select(id => id.Key)
            // Animations call sounds by name.
            .Concat(Directory.EnumerateFiles($"{folder}/animations", "*.xml")
                .SelectMany(file => CalledName().Matches(File.ReadAllText(file))).Select(match => new NamespaceID(mod.Namespace, match.Groups[1].Value)))
            // Buffs go by their class.
            .Concat(code.Wanted.SelectMany(type => type.GetCustomAttributes<DefinitionAttribute>(inherit: false))
                .Select(a => new NamespaceID(mod.Namespace, a.Name))).ToHashSet();
        // A sound may be called like the machine that makes it: what stands in a table of the code is of one kind.
        var kinds = Catalogue.GetNamed().DistinctBy(item => item.Table).ToDictionary(item => item.Table, item => item.Kind);
        // A field whose table is not in the catalogue gets the kind null. The filter below also
        // looks for (null, ID), so such a field counts as a use of that ID whatever its kind.
        var inCode = code.Named.Select(field => (kinds.GetValueOrDefault(TableOf(field)), (NamespaceID?)field.GetValue(null))).ToHashSet();
        var idle = Catalogue.GetNamed()
            .Where(item => !named.Contains(item.ID) && !inCode.Contains((item.Kind, item.ID)) && !inCode.Contains((null, item.ID)));
        foreach (var (kind, id, table) in idle)
            yield return new MissingContent("unused", $"{kind.Replace(' ', '_')}/{id.Path}", table.Name, Message: "nothing in the game brings it");
    }

    /// <summary>
    /// Identifiers may stand in nested classes. Walking outwards gives the outermost one, the key
    /// to look up in the kinds: a field in A.B.C belongs to A.
    /// </summary>
    private static Type TableOf(FieldInfo field)
    {
        var table = field.DeclaringType!;
        while (table.DeclaringType is { } outer)
            table = outer;
        return table;
    }

    private IEnumerable<MissingContent> FindUnusedComponents()
    {
        var authored = Directory.EnumerateFiles($"{folder}/templates", "*.xml", SearchOption.AllDirectories)
            .SelectMany(file => XDocument.Load(file).Descendants()).Select(element => element.Name.LocalName).ToHashSet();
        // Abstract types are skipped because nobody can make one. Templates name a component by
        // its bare class name, so the comparison leaves out the namespace.
        foreach (var component in screen.Where(type => !type.IsAbstract && typeof(Component).IsAssignableFrom(type)
            && !authored.Contains(type.Name) && !code.Wanted.Contains(type)))
            yield return new MissingContent("unused", component.Name, component.Name, Message: $"no template and no code makes a {component.Name}");
    }

    private IEnumerable<MissingContent> FindUnusedDrawings()
    {
        var texts = new[] { folder, "src" }.Where(Directory.Exists).SelectMany(root => Directory.EnumerateFiles(root, "*", SearchOption.AllDirectories))
            .Where(file => Path.GetExtension(file) is ".xml" or ".svg" or ".cs")
            .SelectMany(file => PictureName().Matches(File.ReadAllText(file))).Select(match => match.Value).ToHashSet();
        foreach (var file in Directory.EnumerateFiles($"{folder}/art", "*.svg", SearchOption.AllDirectories))
        {
            // The file art/ui/heart_censored.svg becomes "ui/heart_censored" and is looked up as
            // "ui/heart", with forward slashes on every platform, as the texts write it.
            var name = Path.ChangeExtension(Path.GetRelativePath($"{folder}/art", file), null).Replace('\\', '/');
            // For players who want no blood, it stands in for the one that is named.
            if (!texts.Contains(name.Replace("_censored", string.Empty, StringComparison.Ordinal)))
                yield return new MissingContent("unused", name, File: file, Line: 1, Message: "nothing shows this drawing");
        }
    }

    /// <summary>
    /// Takes the argument only if it is a single word in the last brackets before the quote:
    /// call="Play(hit)" gives "hit", while call="Play(a, b)" gives nothing.
    /// </summary>
    [GeneratedRegex(@"call=""[^""]*\((\w+)\)""")]
    private static partial Regex CalledName();

    /// <summary>
    /// Takes the longest run of parts joined by slashes, at least two of them. In "art/ui/heart"
    /// the match is the whole text and not "ui/heart", so a drawing counts as used only where its
    /// path is written relative to the art folder.
    /// </summary>
    [GeneratedRegex(@"[\w-]+(/[\w-]+)+")]
    private static partial Regex PictureName();
}
