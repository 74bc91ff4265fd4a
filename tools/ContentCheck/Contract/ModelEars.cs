using System.Reflection;
using System.Text.RegularExpressions;
using System.Xml.Linq;

namespace Lumo.ContentCheck.Contract;

/// <summary>Which names a figure listens to: the parameters of its animators, as "a:NAME", and what its components ask of the model, as "m:NAME".</summary>
internal sealed partial class ModelEars(string folder)
{
    private static readonly ILookup<string, Type> components =
        new[] { "Lumo", "Lumo.View", "Lumo.Platform" }.SelectMany(name => Assembly.Load(name).GetTypes()).ToLookup(static type => type.Name);

    private readonly Dictionary<string, HashSet<string>> known = [];

    public HashSet<string> OfTemplate(string name) => Remember($"templates/{name}", (file, ears) =>
    {
        foreach (var element in XDocument.Load(file).Descendants())
        {
            if (element.Attribute("extends") is { } other)
                ears.UnionWith(OfTemplate(other.Value));
            if (element.Attribute("controller") is { } controller)
                ears.UnionWith(OfController(controller.Value));
            // Components begin with a capital, parts do not. Some are told by an attribute what to listen to.
            if (!char.IsUpper(element.Name.LocalName[0]))
                continue;
            ears.UnionWith(components[element.Name.LocalName].SelectMany(GetTexts)
                .Concat(element.Attributes().Select(static a => a.Value)).Select(static text => "m:" + text));
        }
    });

    private HashSet<string> OfController(string name) => Remember($"animations/{name}", (file, ears) =>
    {
        var root = XDocument.Load(file).Root!;
        if (root.Attribute("extends") is { } other)
            ears.UnionWith(OfController(other.Value));
        var parameters = new[] { "bools", "ints", "floats", "triggers" }.SelectMany(kind => Word().Matches((string?)root.Attribute(kind) ?? string.Empty));
        ears.UnionWith(parameters.Select(static word => "a:" + word.Value));
    });

    private HashSet<string> Remember(string name, Action<string, HashSet<string>> read)
    {
        if (!known.TryGetValue(name, out var ears))
        {
            known[name] = ears = [];
            read($"{folder}/{name}.xml", ears);
        }
        return ears;
    }

    /// <summary>Every text in the code of a component; whatever name it asks for is among them.</summary>
    private static IEnumerable<string> GetTexts(Type component)
    {
        HashSet<string> texts = [];
        for (var type = component; type?.Namespace?.StartsWith("Lumo.", StringComparison.Ordinal) == true; type = type.BaseType)
        {
            foreach (var method in CompiledMethod.AllOf(type))
                CompiledMethod.Follow(method, [], (_, given) => { texts.UnionWith(given.OfType<string>()); return given.OfType<string>().FirstOrDefault(); });
            texts.UnionWith(type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic)
                .Where(static f => f.IsLiteral).Select(static f => f.GetRawConstantValue()).OfType<string>());
        }
        return texts;
    }

    [GeneratedRegex(@"[A-Za-z_]\w*")]
    private static partial Regex Word();
}
