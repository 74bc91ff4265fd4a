using System.Collections;
using System.Collections.Concurrent;
using System.Globalization;
using System.Reflection;
using MongoDB.Bson.Serialization.Attributes;

namespace Lumo.Engine.Serialization;

/// <summary>
/// Compares saved states field by field: whether a replay is the same battle, and if not, where it first parts. Works on anything that
/// <c>ToSerializable</c> gives.
/// </summary>
public static class StateInspector
{
    private static readonly ConcurrentDictionary<Type, Field[]> fields = new();

    /// <summary>The same for equal states in every run and on every machine.</summary>
    public static ulong Hash(object? state)
    {
        switch (state)
        {
            case null: return 1;
            case string text: return HashText(text);
            case NamespaceID id: return HashText(id.ToString());
            case int number: return Mix(2, (ulong)number);
            // Files do not tell -0 from 0, which adding 0 makes of it.
            case float number: return Mix(3, BitConverter.SingleToUInt32Bits(number + 0f));
            case bool flag: return flag ? 4u : 5u;
            case long number: return Mix(6, (ulong)number);
            case double number: return Mix(7, BitConverter.DoubleToUInt64Bits(number + 0d));
            // Files hold 8 bits of each channel.
            case Color color: return HashText(Text(color));
            case IDictionary map:
                // Maps are equal in any order.
                var sum = (ulong)map.Count;
                foreach (DictionaryEntry entry in map)
                    sum += Mix(Hash(entry.Key), Hash(entry.Value));
                return Mix(8, sum);
            case IEnumerable items:
                var hash = 9ul;
                foreach (var item in items)
                    hash = Mix(hash, Hash(item));
                return hash;
            case IConvertible: return HashText(Text(state));
        }
        var result = 10ul;
        foreach (var field in FieldsOf(state.GetType()))
            result = Mix(result, Hash(field.Info.GetValue(state)));
        return result;
    }

    /// <summary>Every field with its value, in order, as "entities[3](id 12).position.X = 1.5f".</summary>
    public static IEnumerable<string> List(object? state) => Leaves(state, "").Select(leaf => $"{leaf.Path} = {leaf.Value}");

    /// <summary>The first field in which two states differ, with both values; nothing when they are equal.</summary>
    public static string? FindDifference(object? expected, object? actual) =>
        Hash(expected) == Hash(actual) ? null : FindDifferences(expected, actual).FirstOrDefault();

    /// <summary>All fields in which two states differ.</summary>
    public static IEnumerable<string> FindDifferences(object? expected, object? actual)
    {
        var found = Leaves(actual, "").ToDictionary(leaf => leaf.Path, leaf => leaf.Value);
        foreach (var (path, value) in Leaves(expected, ""))
        {
            if (!found.Remove(path, out var other))
                yield return $"{path}: {value}, now missing";
            else if (other != value)
                yield return $"{path}: {value}, now {other}";
        }
        foreach (var (path, value) in found)
            yield return $"{path}: missing, now {value}";
    }

    private static IEnumerable<(string Path, string Value)> Leaves(object? state, string path)
    {
        switch (state)
        {
            case null: return [(path, "none")];
            case string or NamespaceID or Color or IConvertible: return [(path, Text(state))];
            case IDictionary map:
                return map.Keys.Cast<object>().OrderBy(key => key.ToString(), StringComparer.Ordinal)
                    .SelectMany(key => Leaves(map[key], $"{path}[{key}]"))
                    .Prepend(($"{path}.Count", $"{map.Count}"));
            case IEnumerable items:
                var all = items.Cast<object?>().ToArray();
                return all.SelectMany((item, i) => Leaves(item, $"{path}[{i}]{Label(item)}")).Append(($"{path}.Count", $"{all.Length}"));
            default:
                var start = path.Length == 0 ? "" : path + ".";
                return FieldsOf(state.GetType()).SelectMany(field => Leaves(field.Info.GetValue(state), start + field.Name));
        }
    }

    // Tells which entity or buff an element is.
    private static string Label(object? item)
    {
        var id = item is null or string or IConvertible ? null : FieldsOf(item.GetType()).FirstOrDefault(field => field.Name is "id" or "ID");
        return id is null ? "" : $"({id.Name} {id.Info.GetValue(item)})";
    }

    // As in code, so that 3 and 3f are told apart.
    private static string Text(object value) => value switch
    {
        string text => $"\"{text}\"",
        float number => $"{(number + 0f).ToString(CultureInfo.InvariantCulture)}f",
        long number => $"{number}L",
        Color color => $"{(Color32)color}",
        int or bool or double or NamespaceID => Convert.ToString(value, CultureInfo.InvariantCulture)!,
        _ => $"({value.GetType().Name}){value}",
    };

    private static ulong Mix(ulong hash, ulong value)
    {
        hash = (hash ^ value) * 0x9E3779B97F4A7C15;
        return hash ^ (hash >> 32);
    }

    private static ulong HashText(string text)
    {
        var hash = 14695981039346656037;
        foreach (var c in text)
            hash = (hash ^ c) * 1099511628211;
        return hash;
    }

    private static Field[] FieldsOf(Type type) => fields.GetOrAdd(type, static type =>
    {
        var result = new List<Field>();
        for (var part = type; part is not null && part != typeof(object); part = part.BaseType)
        {
            var own = part.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly);
            result.InsertRange(0, own.Where(IsSaved).OrderBy(field => field.MetadataToken).Select(field => new Field(NameOf(field), field)));
        }
        return [.. result];
    });

    // What an object looks up again by itself, such as the entity behind an identifier, would lead out of the state.
    private static bool IsSaved(FieldInfo field) => !field.IsDefined(typeof(BsonIgnoreAttribute));

    // The field behind a property is called "<Name>k__BackingField".
    private static string NameOf(FieldInfo field) => field.Name is ['<', .. var name] ? name[..name.IndexOf('>')] : field.Name;

    private sealed record Field(string Name, FieldInfo Info);
}
