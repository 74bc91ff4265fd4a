/*
 * Gathers the XML of a controller and of those it extends, for ControllerReader to turn into
 * objects. Read follows "extends" first and then lays the document's own entries over what it
 * found, so the later entry wins by name. Setting a name that an ordered dictionary already holds
 * keeps its position, so a replaced parameter or state keeps its index. An instance serves one
 * controller, as nothing is cleared.
 */
using System.Xml.Linq;
using Lumo.Platform.Documents;
using Lumo.Platform.Templates;

namespace Lumo.Platform.Animation;

/// <summary>
/// What documents say of a controller. One that extends another adds parameters, and its clips and states take the place of those
/// with the same name.
/// </summary>
internal sealed class ControllerSource
{
    public const string BASE_LAYER = "base";

    /// <summary>
    /// Names of the documents visited, by which Read notices a circle of "extends" instead of
    /// following it without end.
    /// </summary>
    private readonly HashSet<string> read = [];

    public OrderedDictionary<string, (AnimatorParameterType Type, float Default)> Parameters { get; } = [];
    public OrderedDictionary<string, XElement> Clips { get; } = [];
    /// <summary>
    /// The base layer is there from the start, because Read adds to it without looking, and it
    /// stays first.
    /// </summary>
    public OrderedDictionary<string, LayerSource> Layers { get; } = new() { [BASE_LAYER] = new() };

    public void Read(DocumentFolder documents, XElement root, string name)
    {
        read.Add(name);
        // Has to come before the document's own entries, or the extended ones would overwrite
        // them. If the other document cannot be read, the own entries still are.
        if (root.Attribute("extends") is { } extends)
        {
            if (read.Contains(extends.Value))
                documents.Report(extends, $"\"{extends.Value}\" needs itself");
            else if (documents.Read(extends.Value, extends) is { } origin)
                Read(documents, origin, extends.Value);
        }
        foreach (var attribute in root.Attributes())
            ReadParameters(documents, attribute);
        foreach (var element in root.Elements())
        {
            if (element.Name == "clip")
                Clips[NameOf(documents, element)] = element;
            else if (element.Name == "layer")
                ReadLayer(documents, element);
            else
                Layers[BASE_LAYER].Add(documents, element);
        }
    }

    public static string NameOf(DocumentFolder documents, XElement element)
    {
        if (element.Attribute("name") is { Value.Length: > 0 } name)
            return name.Value;
        documents.Report(element, $"a {element.Name.LocalName} needs a name");
        return "";
    }

    private void ReadLayer(DocumentFolder documents, XElement element)
    {
        var name = NameOf(documents, element);
        if (!Layers.TryGetValue(name, out var layer))
            Layers[name] = layer = new();
        // The later element counts as a whole: a layer that leaves out "weight" gets the default,
        // not the weight from the controller it extends.
        layer.Element = element;
        foreach (var child in element.Elements())
            layer.Add(documents, child);
    }

    /// <summary>
    /// The attribute gives the type and its text the names with their starting values:
    /// bools="Walking=true, Armed" adds Walking with 1 and Armed with 0.
    /// </summary>
    private void ReadParameters(DocumentFolder documents, XAttribute attribute)
    {
        AnimatorParameterType? type = attribute.Name.LocalName switch
        {
            "floats" => AnimatorParameterType.Float,
            "ints" => AnimatorParameterType.Int,
            "bools" => AnimatorParameterType.Bool,
            "triggers" => AnimatorParameterType.Trigger,
            _ => null,
        };
        if (type is null)
        {
            // Read has already dealt with "extends", so it passes without a report.
            if (attribute.Name != "extends")
                documents.Report(attribute, $"an animator has no \"{attribute.Name}\"; it has extends, floats, ints, bools and triggers");
            return;
        }
        foreach (var part in attribute.Value.Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
        {
            var pair = part.Split('=', StringSplitOptions.TrimEntries);
            var start = 0f;
            if (pair.Length > 1 && pair[1] != "false" && !Numbers.TryRead(pair[1] == "true" ? "1" : pair[1], out start))
                documents.Report(attribute, $"\"{part}\" does not start with a number");
            Parameters[pair[0]] = (type.Value, start);
        }
    }

    internal sealed class LayerSource
    {
        public XElement? Element { get; set; }
        public OrderedDictionary<string, XElement> States { get; } = [];
        public List<XElement> FromAny { get; } = [];

        /// <summary>
        /// A state replaces an earlier one of the same name, while "any" elements add up, those of
        /// the extended controller first.
        /// </summary>
        public void Add(DocumentFolder documents, XElement element)
        {
            if (element.Name == "state")
                States[NameOf(documents, element)] = element;
            else if (element.Name == "any")
                FromAny.Add(element);
            else
                documents.Report(element, "an animator has clip, layer, state and any");
        }
    }
}
