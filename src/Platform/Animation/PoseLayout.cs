using Lumo.Platform.Scenes;
using Lumo.Platform.Templates;

namespace Lumo.Platform.Animation;

/// <summary>Everything that the clips of a controller move, with a place for each number.</summary>
internal sealed class PoseLayout
{
    private readonly Dictionary<(string Path, PoseProperty Property), int> properties = [];
    private readonly Dictionary<(string Path, Type Component, string Member), int> members = [];
    private readonly Dictionary<string, List<(PoseProperty, int)>> objects = [];
    private readonly List<(string Path, Type Component, AuthoredMember Member, int Channel)> fields = [];
    private readonly List<ChannelKind> kinds = [];

    /// <summary>Values that are no numbers; poses hold their places in this list.</summary>
    private readonly List<object?> choices = [];

    public IReadOnlyList<ChannelKind> Kinds => kinds;
    public int Count => kinds.Count;

    public int Place(string path, PoseProperty property)
    {
        if (properties.TryGetValue((path, property), out var channel))
            return channel;
        channel = Add(property switch
        {
            PoseProperty.ScaleX or PoseProperty.ScaleY => ChannelKind.Factor,
            PoseProperty.Active => ChannelKind.Choice,
            _ => ChannelKind.Offset,
        });
        if (!objects.TryGetValue(path, out var list))
            objects[path] = list = [];
        list.Add((property, channel));
        return properties[(path, property)] = channel;
    }

    /// <summary>The first of the places for a member's numbers.</summary>
    public int Place(string path, Type component, AuthoredMember member)
    {
        if (members.TryGetValue((path, component, member.Name), out var channel))
            return channel;
        channel = kinds.Count;
        for (var i = 0; i < Math.Max(1, member.NumberCount); i++)
            Add(member.Type == typeof(int) || member.Type == typeof(bool) || member.NumberCount == 0 ? ChannelKind.Choice : ChannelKind.Value);
        fields.Add((path, component, member, channel));
        return members[(path, component, member.Name)] = channel;
    }

    public int AddChoice(object? value)
    {
        choices.Add(value);
        return choices.Count - 1;
    }

    /// <summary>Finds what is moved below an object. Who lacks a part of a shared movement does without.</summary>
    public List<PosePart> Bind(SceneObject root)
    {
        var parts = new List<PosePart>();
        foreach (var (path, moved) in objects)
        {
            if (root.Find(path) is { } thing)
                parts.Add(new ObjectPart(thing, [.. moved]));
        }
        foreach (var (path, component, member, channel) in fields)
        {
            if (root.Find(path)?.Get(component) is { } found)
                parts.Add(member.NumberCount > 0 ? new NumberPart(found, member, channel) : new ChoicePart(found, member, channel, choices));
        }
        return parts;
    }

    private int Add(ChannelKind kind)
    {
        kinds.Add(kind);
        return kinds.Count - 1;
    }
}
