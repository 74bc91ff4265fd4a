/*
 * Builds an AnimatorController from the XML in a ControllerSource, which has to be filled before
 * Read is called. Read makes the clips first and then the layers, because states look up their
 * clips by name. Names of parameters and states become indexes on the way, which fit because the
 * arrays keep the order of the source's dictionaries. Mistakes go to the documents, and a
 * placeholder or an omission lets the rest load.
 */
using System.Xml.Linq;
using Lumo.Platform.Documents;
using Lumo.Platform.Templates;

namespace Lumo.Platform.Animation;

/// <summary>Makes a controller of what documents say.</summary>
internal sealed class ControllerReader(DocumentFolder documents, ContentReaders readers, ControllerSource source)
{
    /// <summary>
    /// Shared by the clips and handed to the controller, so that a channel number means the same in
    /// each clip.
    /// </summary>
    private readonly PoseLayout layout = new();
    private readonly Dictionary<string, AnimationClip> clips = [];

    public AnimatorController Read(string name)
    {
        var clipReader = new ClipReader(documents, readers, layout);
        foreach (var (clip, element) in source.Clips)
            clips[clip] = clipReader.Read(element, clip);
        // The base layer exists even when nothing was put into it, so layers without states are
        // left out. ToArray reads the states now: they may add placeholders to clips, which is
        // copied into the controller below.
        var layers = source.Layers.Where(l => l.Value.States.Count > 0).Select(l => ReadLayer(l.Key, l.Value)).ToArray();
        if (layers.Length == 0)
            layers = [new(ControllerSource.BASE_LAYER, 1, false, [.. clips.Values.Select(PlayOnly)], [])];
        var parameters = source.Parameters.Select(p => new AnimatorParameter(p.Key, p.Value.Type, p.Value.Default)).ToArray();
        return new(name, parameters, layers, [.. clips.Values], layout);
    }

    // Where no states are described, there is one for each clip.
    private static AnimatorState PlayOnly(AnimationClip clip) => new() { Name = clip.Name, Clips = [new(clip, Vector2.Zero)], Behaviours = [] };

    /// <summary>
    /// Element is null for a base layer that no layer element names; it then gets a weight of 1 and
    /// is not additive.
    /// </summary>
    private AnimatorLayer ReadLayer(string name, ControllerSource.LayerSource layer)
    {
        // ReadState returns a state for each entry, so positions here match layer.States, from
        // which ReadTransition takes the index of its target.
        var states = layer.States.Select(s => ReadState(s.Key, s.Value)).ToArray();
        foreach (var (state, element) in states.Zip(layer.States.Values))
            state.Transitions = [.. element.Elements("to").Select(to => ReadTransition(to, layer, false)).OfType<AnimatorTransition>()];
        var fromAny = layer.FromAny.Select(any => ReadTransition(any, layer, true)).OfType<AnimatorTransition>().ToArray();
        Check(layer.Element, "name", "weight", "additive");
        return new(name, ReadNumber(layer.Element, "weight", 1), (string?)layer.Element?.Attribute("additive") == "true", states, fromAny);
    }

    /// <summary>
    /// Without "blend" a state plays the clip named in "clip", or else the one with its own name.
    /// With it, the words name a parameter for each axis: "Speed Turn" sets BlendX and BlendY,
    /// "Speed" alone leaves BlendY at -1.
    /// </summary>
    private AnimatorState ReadState(string name, XElement element)
    {
        Check(element, "name", "clip", "speed", "speedBy", "blend");
        var axes = ((string?)element.Attribute("blend") ?? "").Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var blended = axes.Length > 0
            ? element.Elements("clip").Select(ReadBlended).ToArray()
            : [new(FindClip(element, (string?)element.Attribute("clip") ?? name), Vector2.Zero)];
        // After the report the state plays the clip of its own name, so that Clips is not empty.
        if (blended.Length == 0)
            documents.Report(element, "there is nothing to blend");
        return new()
        {
            Name = name,
            Clips = blended.Length > 0 ? blended : [new(FindClip(element, name), Vector2.Zero)],
            Speed = ReadNumber(element, "speed", 1),
            SpeedBy = FindParameter(element, (string?)element.Attribute("speedBy")),
            BlendX = FindParameter(element, axes.ElementAtOrDefault(0)),
            BlendY = FindParameter(element, axes.ElementAtOrDefault(1)),
            Behaviours = [.. element.Elements().Where(e => char.IsUpper(e.Name.LocalName[0])).Select(ReadBehaviour).OfType<StateBehaviour>()],
        };
    }

    /// <summary>
    /// A single number lies on the first axis, so "2" becomes (2, 0); without "at" the clip lies at
    /// (0, 0).
    /// </summary>
    private BlendedClip ReadBlended(XElement element)
    {
        Check(element, "name", "at");
        var at = Numbers.ReadAll((string?)element.Attribute("at") ?? "0");
        if (at is not { Length: 1 or 2 })
            documents.Report(element, "\"at\" is where the clip plays alone: a number for each parameter");
        return new(FindClip(element, ControllerSource.NameOf(documents, element)), new(at?.ElementAtOrDefault(0) ?? 0, at?.ElementAtOrDefault(1) ?? 0));
    }

    private StateBehaviour? ReadBehaviour(XElement element)
    {
        // Each element gets a new instance, so the type needs a public constructor without
        // parameters.
        if (readers.StateBehaviours.Find(element.Name.LocalName, out var problem) is { } type)
            return (StateBehaviour)Activator.CreateInstance(type)!;
        documents.Report(element, problem);
        return null;
    }

    /// <summary>
    /// The target stands in "state" on a "to" element, but in "to" on an "any" element. Null, for
    /// an unknown target, is filtered out by ReadLayer.
    /// </summary>
    private AnimatorTransition? ReadTransition(XElement element, ControllerSource.LayerSource layer, bool fromAny)
    {
        Check(element, fromAny ? "to" : "state", "when", "after", "over", "into");
        var target = (string?)element.Attribute(fromAny ? "to" : "state") ?? "";
        var place = layer.States.IndexOf(target);
        if (place < 0)
        {
            documents.Report(element, $"there is no state \"{target}\" in this layer");
            return null;
        }
        // Conditions that cannot be read are dropped here and do not count below.
        var conditions = ((string?)element.Attribute("when") ?? "").Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries)
            .Select(text => ReadCondition(element, text)).OfType<AnimatorCondition>().ToArray();
        // Without a condition a state plays to its end.
        var after = element.Attribute("after") is null && conditions.Length == 0 ? new Duration(1, true) : ReadDuration(element, "after");
        return new(place, conditions, after, ReadDuration(element, "over") ?? new(0.1f, false), ReadDuration(element, "into") ?? default);
    }

    /// <summary>"Walking", "!Walking", "Speed above 2", "Speed below 2", "State is 3", "State not 3".</summary>
    private AnimatorCondition? ReadCondition(XElement element, string text)
    {
        var words = text.TrimStart('!').Split(' ');
        var place = FindParameter(element, words[0]);
        // FindParameter has already reported the name.
        if (place < 0)
            return null;
        var isTrigger = source.Parameters.GetAt(place).Value.Type == AnimatorParameterType.Trigger;
        // A lone name asks for a value other than 0, so "Walking" becomes Not with 0, and
        // "!Walking" becomes Is with 0.
        if (words.Length == 1)
            return new(place, isTrigger ? ConditionTest.Triggered : text[0] == '!' ? ConditionTest.Is : ConditionTest.Not, 0);
        // The test's name is matched without regard to case. Triggered is refused because a
        // trigger is written as a lone name and compares with nothing.
        if (words.Length == 3 && !isTrigger && Enum.TryParse<ConditionTest>(words[1], true, out var test) && test != ConditionTest.Triggered
            && Numbers.TryRead(words[2], out var value))
            return new(place, test, value);
        documents.Report(element, $"\"{text}\" is no condition: write a name, !name, or name is, not, above or below a number");
        return null;
    }

    /// <summary>
    /// Gives the index in the controller's parameters, or -1 for none. A null name is an absent
    /// attribute and no mistake.
    /// </summary>
    private int FindParameter(XElement element, string? name)
    {
        if (name is null)
            return -1;
        var place = source.Parameters.IndexOf(name);
        if (place < 0)
            documents.Report(element, $"there is no parameter \"{name}\"");
        return place;
    }

    /// <summary>
    /// The empty clip that replaces a missing one is stored under its name, so the mistake is
    /// reported once, however many states ask for it.
    /// </summary>
    private AnimationClip FindClip(XElement element, string name)
    {
        if (clips.TryGetValue(name, out var clip))
            return clip;
        documents.Report(element, $"there is no clip \"{name}\"");
        return clips[name] = new(name, 1, false, [], []);
    }

    /// <summary>
    /// "25%" gives 0.25 as a share, "0.2" gives 0.2 seconds. Null means that the attribute is
    /// absent; only then does the caller's default apply.
    /// </summary>
    private Duration? ReadDuration(XElement element, string name)
    {
        if (element.Attribute(name) is not { } attribute)
            return null;
        var isShare = attribute.Value.EndsWith('%');
        if (!Numbers.TryRead(attribute.Value.TrimEnd('%'), out var amount) || amount < 0)
            documents.Report(attribute, $"\"{attribute.Value}\" is neither seconds nor a share like 25%");
        else if (isShare && name == "after" && amount > 100)
            documents.Report(attribute, "nobody counts how often a state has run");
        return new(isShare ? amount / 100 : amount, isShare);
    }

    private float ReadNumber(XElement? element, string name, float usual)
    {
        if (element?.Attribute(name) is not { } attribute)
            return usual;
        if (!Numbers.TryRead(attribute.Value, out var value))
            documents.Report(attribute, $"\"{attribute.Value}\" is no number");
        return value;
    }

    /// <summary>
    /// Only reports, and stops nothing. An attribute that a caller begins to read has to join its
    /// list, or good documents are reported.
    /// </summary>
    private void Check(XElement? element, params ReadOnlySpan<string> known)
    {
        foreach (var attribute in element?.Attributes() ?? [])
        {
            if (!known.Contains(attribute.Name.LocalName))
                documents.Report(attribute, $"there is no \"{attribute.Name}\" here, but {string.Join(", ", known)}");
        }
    }
}
