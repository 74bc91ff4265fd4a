using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using System.Reflection;
using Lumo.Platform.Animation;
using Lumo.Platform.Documents;
using Lumo.Platform.Fonts;
using Lumo.Platform.Graphics;
using Lumo.Platform.Particles;
using Lumo.Platform.Scenes;

namespace Lumo.Platform.Templates;

/// <summary>
/// Turns what documents say into values: numbers "1 0.5", colours "#rrggbbaa", names of enumerations, and pieces of content by
/// their id. Lists are separated by commas.
/// </summary>
public sealed class ContentReaders
{
    private readonly Dictionary<Type, Reader> readers = [];

    public delegate bool TryRead<T>(string text, [MaybeNullWhen(false)] out T value);

    public ContentReaders()
    {
        Add((string text, [MaybeNullWhen(false)] out string value) => (value = text) is not null);
        Add<bool>(bool.TryParse);
        Add((string text, out int value) => int.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out value));
        Add<float>(Numbers.TryRead);
        Add<Color>(Color.TryParse);
        Add<Gradient>(Gradient.TryParse);
        Add<ParticleCurve>(ParticleCurve.TryParse);
        Add<NamespaceID>(NamespaceID.TryParseStrict);
        Add((string text, [MaybeNullWhen(false)] out NamespaceIDReference value) =>
            (value = NamespaceID.TryParseStrict(text, out var id) ? new NamespaceIDReference { spacename = id.SpaceName, path = id.Path } : null) is not null);
        AddContent(SystemFonts.Find);
        AddNumbers(2, 2, n => new Vector2(n[0], n[1]));
        AddNumbers(2, 3, n => new Vector3(n[0], n[1], n.Length > 2 ? n[2] : 0));
        AddNumbers(4, 4, n => new Vector4(n[0], n[1], n[2], n[3]));
        AddNumbers(4, 4, n => new Rect(n[0], n[1], n[2], n[3]));
        AddNumbers(2, 2, n => new Vector2Int((int)n[0], (int)n[1]));
        AddClasses(typeof(Component).Assembly);
    }

    internal ClassNames Components { get; } = new(typeof(Component));
    internal ClassNames StateBehaviours { get; } = new(typeof(StateBehaviour));

    /// <summary>Lets documents name the components and state behaviours of an assembly.</summary>
    public void AddClasses(Assembly assembly)
    {
        Components.Add(assembly);
        StateBehaviours.Add(assembly);
    }

    /// <summary>Adds a kind of value.</summary>
    public void Add<T>(TryRead<T> read) => readers[typeof(T)] = new(text => read(text, out var value) ? value : null, null);

    /// <summary>Adds a kind of content that is found by its id, and what is shown in place of what is missing.</summary>
    public void AddContent<T>(Func<string, T?> find, T? standIn = null) where T : class => readers[typeof(T)] = new(find, standIn);

    public T? GetStandIn<T>() where T : class => readers.GetValueOrDefault(typeof(T))?.StandIn as T;

    public bool CanRead(Type type) => readers.ContainsKey(type) || type.IsEnum || type == typeof(SceneCall)
        || (Nullable.GetUnderlyingType(type) is { } inner && CanRead(inner));

    /// <summary>Reads one value. Where that fails, problem says why and the value is a stand-in or null.</summary>
    public object? Read(Type type, string text, out string? problem)
    {
        problem = null;
        type = Nullable.GetUnderlyingType(type) ?? type;
        text = text.Trim();
        if (type.IsEnum)
            return ReadEnum(type, text, out problem);
        if (type == typeof(SceneCall))
        {
            var call = SceneCall.Read(text, Components, this, out var misread);
            problem = call is null ? misread : null;
            return call;
        }
        var reader = readers[type];
        if (reader.Read(text) is { } value)
            return value;
        problem = type.IsValueType ? $"\"{text}\" is no {type.Name}" : $"there is no {type.Name} \"{text}\"";
        return reader.StandIn;
    }

    /// <summary>Reads one item of a list; "name[]" stands for all pictures of a sheet, or whatever else is numbered.</summary>
    public IEnumerable<object?> ReadItems(Type type, string text, Action<string> report)
    {
        text = text.Trim();
        if (text.EndsWith("[]") && readers.TryGetValue(type, out var reader))
        {
            var count = 0;
            for (; reader.Read($"{text[..^1]}{count}]") is { } next; count++)
                yield return next;
            if (count > 0)
                yield break;
        }
        var value = Read(type, text, out var problem);
        if (problem is not null)
            report(problem);
        yield return value;
    }

    private void AddNumbers<T>(int least, int most, Func<float[], T> make) where T : struct =>
        readers[typeof(T)] = new(text => Numbers.ReadAll(text) is { } n && n.Length >= least && n.Length <= most ? make(n) : null, null);

    private static object? ReadEnum(Type type, string text, out string? problem)
    {
        // Numbers would read as any member.
        var known = Enum.TryParse(type, text, true, out var value) && !char.IsDigit(text[0]) && text[0] != '-';
        problem = known ? null : $"\"{text}\" is no {type.Name}; there are {string.Join(", ", Enum.GetNames(type))}";
        return known ? value : null;
    }

    private sealed record Reader(Func<string, object?> Read, object? StandIn);
}
