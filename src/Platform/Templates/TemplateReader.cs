using System.Xml.Linq;
using Lumo.Platform.Documents;
using Lumo.Platform.Scenes;

namespace Lumo.Platform.Templates;

/// <summary>
/// Makes an object of a document. An element in lower case is an object of that name, one in upper case a component and its
/// attributes the component's fields.
/// </summary>
internal sealed class TemplateReader(TemplateLibrary library, DocumentFolder documents)
{
    private readonly List<Action<SceneObject>> references = [];

    public SceneObject Read(XElement root)
    {
        var thing = ReadObject(root, null);
        foreach (var resolve in references)
            resolve(thing);
        Finish(thing);
        return thing;
    }

    private static void Finish(SceneObject thing)
    {
        for (var i = 0; i < thing.Components.Count; i++)
            thing.Components[i].CallAuthored();
        for (var i = 0; i < thing.Children.Count; i++)
            Finish(thing.Children[i]);
    }

    private SceneObject ReadObject(XElement element, SceneObject? parent)
    {
        var name = (string?)element.Attribute("name") ?? element.Name.LocalName;
        if (element.Attribute("extends") is not { } extends)
        {
            var thing = new SceneObject(name, parent);
            ReadInto(thing, element, false);
            return thing;
        }
        if (library.Find(extends.Value, extends) is { } origin)
        {
            var thing = origin.Copy(parent, name);
            ReadInto(thing, element, true);
            return thing;
        }
        // What it changes in the other is not there either; its own place is.
        var standIn = library.MakeStandIn(extends.Value).Copy(parent, name);
        foreach (var attribute in element.Attributes())
            ReadAttribute(standIn, attribute);
        return standIn;
    }

    /// <summary>Reads attributes, components and children. Where the object was there before, components change those that it has.</summary>
    private void ReadInto(SceneObject thing, XElement element, bool wasThere)
    {
        foreach (var attribute in element.Attributes())
            ReadAttribute(thing, attribute);
        var inherited = wasThere ? thing.Components.ToList() : [];
        var names = wasThere ? thing.Children.Select(c => c.Name).ToHashSet() : [];
        foreach (var child in element.Elements())
        {
            var tag = child.Name.LocalName;
            if (char.IsUpper(tag[0]))
                ReadComponent(thing, child, inherited);
            else if (tag == "change")
                Change(thing, child);
            else if (tag == "remove")
                Remove(thing, child);
            else if (names.Contains((string?)child.Attribute("name") ?? tag))
                documents.Report(child, $"\"{tag}\" is there already; <change path=\"{tag}\"> changes it");
            else
                ReadObject(child, thing);
        }
    }

    private void ReadAttribute(SceneObject thing, XAttribute attribute)
    {
        var numbers = Numbers.ReadAll(attribute.Value) ?? [];
        switch (attribute.Name.LocalName, numbers.Length)
        {
            case ("name" or "extends" or "path", _):
                break;
            case ("at", 2 or 3):
                thing.LocalPosition = new(numbers[0], numbers[1], numbers.Length > 2 ? numbers[2] : thing.LocalPosition.Z);
                break;
            case ("turn", 1):
                thing.LocalAngles = new(0, 0, numbers[0]);
                break;
            case ("turn", 3):
                thing.LocalAngles = new(numbers[0], numbers[1], numbers[2]);
                break;
            case ("scale", 1):
                thing.LocalScale = new(numbers[0], numbers[0], numbers[0]);
                break;
            case ("scale", 2 or 3):
                thing.LocalScale = new(numbers[0], numbers[1], numbers.Length > 2 ? numbers[2] : 1);
                break;
            case ("active", _) when bool.TryParse(attribute.Value, out var active):
                thing.Active = active;
                break;
            case ("at" or "turn" or "scale" or "active", _):
                documents.Report(attribute, $"{attribute.Name} cannot be \"{attribute.Value}\"");
                break;
            default:
                documents.Report(attribute, $"an object has no \"{attribute.Name}\"; it has name, extends, at, turn, scale and active");
                break;
        }
    }

    private void Change(SceneObject thing, XElement element)
    {
        if (FindChanged(thing, element) is { } found)
            ReadInto(found, element, true);
    }

    private void Remove(SceneObject thing, XElement element)
    {
        if (FindChanged(thing, element) is not { } found)
            return;
        if ((string?)element.Attribute("component") is not { } name)
            found.DestroyNow();
        else if (found.Components.FirstOrDefault(c => c.GetType().Name == name) is { } component)
            found.Remove(component);
        else
            documents.Report(element, $"\"{found.Path}\" has no {name}");
    }

    private SceneObject? FindChanged(SceneObject thing, XElement element)
    {
        var path = (string?)element.Attribute("path");
        var found = path is null ? thing : thing.Find(path);
        if (found is null)
            documents.Report(element, $"there is no object \"{path}\" in \"{thing.Path}\"");
        return found;
    }

    private void ReadComponent(SceneObject thing, XElement element, List<Component> inherited)
    {
        if (library.Readers.Components.Find(element.Name.LocalName, out var problem) is not { } type)
        {
            documents.Report(element, problem);
            return;
        }
        var component = inherited.Find(c => c.GetType() == type);
        if (component is not null)
            inherited.Remove(component);
        else
            thing.Add(component = (Component)AuthoredType.Of(type).Create());
        ReadMembers(component, element, thing);
    }

    private void ReadMembers(object owner, XElement element, SceneObject thing)
    {
        var type = AuthoredType.Of(owner.GetType());
        foreach (var attribute in element.Attributes())
        {
            if (FindMember(type, attribute.Name.LocalName, attribute, element) is { } member)
                ReadMember(owner, member, attribute, attribute.Value, thing);
        }
        foreach (var group in element.Elements().GroupBy(e => e.Name.LocalName))
        {
            if (FindMember(type, group.Key, group.First(), element) is { } member)
                ReadElements(owner, member, [.. group], thing);
        }
    }

    private AuthoredMember? FindMember(AuthoredType type, string name, XObject at, XElement element)
    {
        var member = type.Find(name);
        if (member is null)
            documents.Report(at, $"{element.Name.LocalName} has no \"{name}\"; it has {string.Join(", ", type.Members.Select(m => m.Name).Order())}");
        return member;
    }

    /// <summary>Elements inside a component: records with members of their own, or a text too long for an attribute.</summary>
    private void ReadElements(object owner, AuthoredMember member, XElement[] elements, SceneObject thing)
    {
        var itemType = member.ItemType ?? member.Type;
        if (!AuthoredType.IsRecord(itemType))
        {
            ReadMember(owner, member, elements[0], string.Join(',', elements.Select(e => e.Value)), thing);
            return;
        }
        var records = new List<object?>();
        foreach (var element in elements)
        {
            var record = AuthoredType.Of(itemType).Create();
            ReadMembers(record, element, thing);
            records.Add(record);
        }
        member.Set(owner, member.ItemType is null ? records[^1] : member.MakeList(records));
    }

    private void ReadMember(object owner, AuthoredMember member, XObject at, string text, SceneObject thing)
    {
        var type = member.ItemType ?? member.Type;
        if (library.Readers.CanRead(type) || library.Readers.CanRead(member.Type))
            ReadValue(owner, member, at, text);
        else if (type == typeof(SceneObject) || type.IsAssignableTo(typeof(Component)) || type.IsInterface)
            references.Add(root => ReadReference(owner, member, at, text, thing, root));
        else
            documents.Report(at, $"a {type.Name} cannot be written as text");
    }

    private void ReadValue(object owner, AuthoredMember member, XObject at, string text)
    {
        object? value;
        if (member.ItemType is { } item && !library.Readers.CanRead(member.Type))
            value = member.MakeList([.. Items(text).SelectMany(part => library.Readers.ReadItems(item, part, Report))]);
        else
        {
            value = library.Readers.Read(member.Type, text, out var problem);
            if (problem is not null)
                Report(problem);
        }
        if (value is not null)
            member.Set(owner, value);

        void Report(string problem) => documents.Report(at, problem);
    }

    private void ReadReference(object owner, AuthoredMember member, XObject at, string text, SceneObject thing, SceneObject root)
    {
        var type = member.ItemType ?? member.Type;
        var found = Items(text).Select(path => FindReference(type, at, path, thing, root)).Where(f => f is not null).ToList();
        if (member.ItemType is not null)
            member.Set(owner, member.MakeList(found));
        else if (found.Count > 0)
            member.Set(owner, found[0]);
    }

    /// <summary>"arm/hand" from the component's object, ".." above it, "/body" from the root, "@effects/spark" another template.</summary>
    private object? FindReference(Type type, XObject at, string path, SceneObject thing, SceneObject root)
    {
        var target = path[0] == '@' ? library.Find(path[1..], at) : Follow(path[0] == '/' ? root : thing, path);
        if (target is null)
        {
            if (path[0] != '@')
                documents.Report(at, $"there is no object \"{path}\" from \"{thing.Path}\"");
            return null;
        }
        if (type == typeof(SceneObject))
            return target;
        var component = target.Get(type);
        if (component is null)
            documents.Report(at, $"\"{target.Path}\" has no {type.Name}");
        return component;
    }

    private static SceneObject? Follow(SceneObject? thing, string path)
    {
        foreach (var name in path.Split('/', StringSplitOptions.RemoveEmptyEntries))
            thing = name switch { "." => thing, ".." => thing?.Parent, _ => thing?.Find(name) };
        return thing;
    }

    private static string[] Items(string text) => text.Split(',', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
}
