using System.Collections.Concurrent;

namespace Lumo.Engine.Serialization;

/// <summary>
/// The names under which saves tell the type of a value that stands in an untyped place, such as a property. Nothing else that a file
/// names is ever made. The types of declared properties are known by themselves.
/// </summary>
public static class SavedTypes
{
    // Of lists in lists. Nothing that is saved lies deeper, but a damaged file may say so.
    private const int DEEPEST_LIST = 4;

    private static readonly ConcurrentDictionary<string, Type> types = new();

    static SavedTypes()
    {
        foreach (var type in new[]
        {
            typeof(float), typeof(byte), typeof(short), typeof(bool), typeof(int), typeof(long), typeof(double), typeof(string), typeof(object),
            typeof(NamespaceID), typeof(Vector2), typeof(Vector3), typeof(Vector4), typeof(Vector2Int), typeof(Color), typeof(RandomGenerator),
        })
        {
            Register(type);
        }
    }

    public static void Register(Type type)
    {
        var known = types.GetOrAdd(NameOf(type), type);
        if (known != type)
            throw new ArgumentException($"Saves cannot tell {type} from {known}: rename one.");
    }

    public static string NameOf(Type type)
    {
        if (type.IsArray)
            return NameOf(type.GetElementType()!) + "[]";
        return type.IsGenericType
            ? $"{type.Name[..type.Name.IndexOf('`')]}<{string.Join(',', type.GenericTypeArguments.Select(NameOf))}>"
            : type.Name;
    }

    public static Type? Find(string name) => Find(name, DEEPEST_LIST);

    private static Type? Find(string name, int depth)
    {
        if (types.TryGetValue(name, out var type))
            return type;
        return depth > 0 && name.EndsWith("[]", StringComparison.Ordinal) ? Find(name[..^2], depth - 1)?.MakeArrayType() : null;
    }
}
