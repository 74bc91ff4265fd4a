/*
 * Turns the XML element of one clip into an AnimationClip: curves for the numbers of a pose, and
 * events that call into the scene. Read settles the length first and then walks the tree, where
 * lower-case elements extend the object path and capitalised ones are components. Object
 * properties and numeric members go through ReadNumbers, other readable members through
 * ReadChoices. Both let Times place the keys and CurveBuilder make the segments. Mistakes are
 * reported to the documents, and reading goes on.
 */
using System.Xml.Linq;
using Lumo.Platform.Documents;
using Lumo.Platform.Templates;

namespace Lumo.Platform.Animation;

/// <summary>
/// Reads a clip, which is written like the figure it moves: elements are its objects and components, attributes are keys.
/// </summary>
internal sealed class ClipReader(DocumentFolder documents, ContentReaders readers, PoseLayout layout)
{
    /// <summary>
    /// "at" takes two numbers, one for each of its channels, while "scale" takes one number for
    /// both of its own; ReadProperty tells them apart by name.
    /// </summary>
    private static readonly Dictionary<string, PoseProperty[]> properties = new()
    {
        ["x"] = [PoseProperty.X],
        ["y"] = [PoseProperty.Y],
        ["z"] = [PoseProperty.Z],
        ["at"] = [PoseProperty.X, PoseProperty.Y],
        ["turn"] = [PoseProperty.Turn],
        ["turnX"] = [PoseProperty.TurnX],
        ["turnY"] = [PoseProperty.TurnY],
        ["scale"] = [PoseProperty.ScaleX, PoseProperty.ScaleY],
        ["scaleX"] = [PoseProperty.ScaleX],
        ["scaleY"] = [PoseProperty.ScaleY],
        ["active"] = [PoseProperty.Active],
    };

    /// <summary>
    /// Filled while Read walks the tree and emptied when it starts, so one reader can serve several
    /// clips, but only one after the other.
    /// </summary>
    private readonly List<Curve> curves = [];
    private readonly List<ClipEvent> events = [];
    /// <summary>
    /// In seconds and above 0, which the division in ReadEvent relies on.
    /// </summary>
    private float length;
    private bool loops;

    public AnimationClip Read(XElement element, string name)
    {
        curves.Clear();
        events.Clear();
        loops = (string?)element.Attribute("loop") == "true";
        // Has to come before ReadObject: shares such as "50%", evenly spread keys and event times
        // are worked out from the length.
        length = element.Attribute("length") is { } own ? ReadLength(own) : FindLength(element);
        foreach (var attribute in element.Attributes().Where(a => a.Name.LocalName is not ("name" or "length" or "loop")))
            documents.Report(attribute, $"a clip has no \"{attribute.Name}\"; it has name, length and loop");
        ReadObject(element, "", false);
        // The clip gets copies of the lists, because the next Read clears them.
        return new(name, length, loops, [.. curves], [.. events]);
    }

    private float ReadLength(XAttribute attribute)
    {
        if (Numbers.TryRead(attribute.Value, out var value) && value > 0)
            return value;
        documents.Report(attribute, $"a clip cannot be \"{attribute.Value}\" long");
        return 1;
    }

    /// <summary>
    /// Takes the latest time that a key names, so "0: 1, 0.8: 3" makes a clip of 0.8 seconds.
    /// Shares do not count, since LastTime reads them against a length of 0. Where no time is above
    /// 0, the clip lasts 1 second.
    /// </summary>
    private static float FindLength(XElement element)
    {
        var last = element.Descendants().Where(e => e.Name != "event").SelectMany(e => e.Attributes())
            .Select(a => Key.LastTime(a.Value)).DefaultIfEmpty().Max();
        return last > 0 ? last : 1;
    }

    /// <summary>
    /// The clip's own element comes with hasKeys false, as its attributes describe the clip. Keys
    /// for the object at the top stand in a "self" element, which keeps the path; "arm" within
    /// "/body" becomes "/body/arm".
    /// </summary>
    private void ReadObject(XElement element, string path, bool hasKeys)
    {
        foreach (var attribute in hasKeys ? element.Attributes() : [])
        {
            if (properties.TryGetValue(attribute.Name.LocalName, out var moved))
                ReadProperty(attribute, path, moved);
            else
                documents.Report(attribute, $"\"{attribute.Name}\" cannot move; an object has {string.Join(", ", properties.Keys)}");
        }
        foreach (var child in element.Elements())
        {
            var name = child.Name.LocalName;
            if (name == "event")
                ReadEvent(child, path);
            else if (char.IsUpper(name[0]))
                ReadComponent(child, path);
            else
                ReadObject(child, name == "self" ? path : $"{path}/{name}", true);
        }
    }

    /// <summary>
    /// The time is stored as a share of the length: 0.5 in a clip of 2 seconds gives 0.25. An event
    /// without "at" is called at 0.
    /// </summary>
    private void ReadEvent(XElement element, string path)
    {
        var text = (string?)element.Attribute("call") ?? "";
        var call = (SceneCall?)readers.Read(typeof(SceneCall), text, out var problem);
        var time = 0f;
        if (problem is null && !Numbers.TryRead((string?)element.Attribute("at") ?? "0", out time))
            problem = "\"at\" is the second in which to call";
        if (problem is not null)
            documents.Report(element, problem);
        else
            // The very end is the start of the next round.
            events.Add(new(Math.Min(time / length, 0.9999f), path, call!));
    }

    private void ReadProperty(XAttribute attribute, string path, PoseProperty[] moved)
    {
        var isFlag = moved[0] == PoseProperty.Active;
        var places = moved.Select(property => layout.Place(path, property)).ToArray();
        var count = attribute.Name == "at" ? 2 : 1;
        ReadNumbers(attribute, count, isFlag ? typeof(bool) : typeof(float), places);
    }

    private void ReadComponent(XElement element, string path)
    {
        if (readers.Components.Find(element.Name.LocalName, out var problem) is not { } component)
        {
            documents.Report(element, problem);
            return;
        }
        var type = AuthoredType.Of(component);
        foreach (var attribute in element.Attributes())
        {
            if (type.Find(attribute.Name.LocalName) is not { } member)
            {
                documents.Report(attribute,
                    $"{component.Name} has no \"{attribute.Name}\"; it has {string.Join(", ", type.Members.Select(m => m.Name).Order())}");
                continue;
            }
            // A member with several numbers owns consecutive places from this one on, in the order
            // in which ReadValue returns them.
            var place = layout.Place(path, component, member);
            if (member.NumberCount > 0)
                ReadNumbers(attribute, member.NumberCount, member.Type, [.. Enumerable.Range(place, member.NumberCount)]);
            else if (readers.CanRead(member.Type))
                ReadChoices(attribute, member.Type, place);
            else
                documents.Report(attribute, $"a {member.Type.Name} cannot change in a clip");
        }
    }

    /// <summary>
    /// Adds one curve for each place, or none at all if a single key cannot be read or does not
    /// hold exactly count numbers.
    /// </summary>
    private void ReadNumbers(XAttribute attribute, int count, Type type, int[] places)
    {
        var keys = Key.ReadAll(attribute.Value, length);
        // What counts rather than measures jumps from one to the next.
        var usual = type == typeof(int) || type == typeof(bool) ? Ease.Hold : Ease.Smooth;
        var numbers = new float[keys.Count][];
        for (var i = 0; i < keys.Count; i++)
        {
            if (ReadValue(type, keys[i].Value) is not { } read || read.Length != count)
            {
                documents.Report(attribute, $"\"{keys[i].Value}\" is no {type.Name}");
                return;
            }
            numbers[i] = read;
        }
        // Flags and whole numbers without a written ease are shown for equal shares of the length;
        // one written ease is enough to spread the keys from start to end instead.
        if (Times(attribute, keys, usual == Ease.Hold && keys.All(k => k.Ease is null)) is not { } times)
            return;
        var eases = keys.Select(k => k.Ease ?? usual).ToArray();
        // With a count of 2 the places get n[0] and n[1]; with a count of 1, i % count is 0 and
        // both places of "scale" get the same number.
        for (var i = 0; i < places.Length; i++)
            curves.Add(new(places[i], CurveBuilder.Build(times, [.. numbers.Select(n => n[i % count])], eases, length, loops)));
    }

    private float[]? ReadValue(Type type, string text)
    {
        if (type != typeof(bool) && type != typeof(Color))
            return Numbers.ReadAll(text);
        return readers.Read(type, text, out _) switch
        {
            bool flag => [flag ? 1 : 0],
            Color color => [color.R, color.G, color.B, color.A],
            _ => null,
        };
    }

    /// <summary>
    /// A curve carries only numbers, so it holds what AddChoice returns for each value. One key may
    /// yield several values, and each becomes a key of its own. They are held, since a number
    /// between two choices would stand for neither.
    /// </summary>
    private void ReadChoices(XAttribute attribute, Type type, int place)
    {
        var keys = new List<Key>();
        var values = new List<float>();
        foreach (var key in Key.ReadAll(attribute.Value, length))
        {
            foreach (var value in readers.ReadItems(type, key.Value, problem => documents.Report(attribute, problem)))
            {
                keys.Add(key);
                values.Add(layout.AddChoice(value));
            }
        }
        if (Times(attribute, keys, true) is { } times)
            curves.Add(new(place, CurveBuilder.Build(times, [.. values], [.. keys.Select(_ => Ease.Hold)], length, loops)));
    }

    /// <summary>The moments of the keys. Without their own, they lie evenly: from start to end, or each for as long as the others.</summary>
    private float[]? Times(XAttribute attribute, List<Key> keys, bool areShown)
    {
        // A comparison with a missing time is false, so keys without times pass the check for
        // order, as do equal times.
        var named = keys.Count(k => k.Time is not null);
        if (keys.Count == 0 || (named != 0 && named != keys.Count) || keys.Zip(keys.Skip(1)).Any(pair => pair.First.Time > pair.Second.Time))
        {
            documents.Report(attribute, "either all keys have times, in order, or none has");
            return null;
        }
        // With three keys in 1.2 seconds, shown ones start at 0, 0.4 and 0.8, while others lie at
        // 0, 0.6 and 1.2. Max keeps a single key from dividing by 0.
        var parts = areShown ? keys.Count : Math.Max(1, keys.Count - 1);
        return [.. keys.Select((key, i) => key.Time ?? i * length / parts)];
    }
}
