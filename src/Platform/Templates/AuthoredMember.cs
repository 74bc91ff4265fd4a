using System.Collections;
using System.Reflection;
using Lumo.Platform.Scenes;

namespace Lumo.Platform.Templates;

/// <summary>A field or property that templates write, copies take over and animations move.</summary>
internal abstract class AuthoredMember(string name, Type type)
{
    /// <summary>As documents write it: "sortingOrder" for SortingOrder and _sortingOrder.</summary>
    public string Name { get; } = name;

    public Type Type { get; } = type;

    /// <summary>What a list holds; null for a single value.</summary>
    public Type? ItemType { get; } = type.IsArray
        ? type.GetElementType()
        : type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>) ? type.GetGenericArguments()[0] : null;

    /// <summary>How many numbers make it up; 0 for what is no number.</summary>
    public abstract int NumberCount { get; }

    public abstract object? Get(object owner);
    public abstract void Set(object owner, object? value);

    /// <summary>Gives one owner what the other has.</summary>
    public abstract void Copy(object from, object to);

    public abstract void GetNumbers(object owner, Span<float> numbers);
    public abstract void SetNumbers(object owner, ReadOnlySpan<float> numbers);

    public static AuthoredMember Create(MemberInfo member)
    {
        var name = member.Name.TrimStart('_');
        name = char.ToLowerInvariant(name[0]) + name[1..];
        var type = member is PropertyInfo property ? property.PropertyType : ((FieldInfo)member).FieldType;
        var kind = typeof(AuthoredMember<,>).MakeGenericType(member.DeclaringType!, type);
        return (AuthoredMember)Activator.CreateInstance(kind, name, member)!;
    }

    /// <summary>Makes a list of the member's type.</summary>
    public object MakeList(IReadOnlyList<object?> items)
    {
        if (Type.IsArray)
        {
            var array = Array.CreateInstance(ItemType!, items.Count);
            for (var i = 0; i < items.Count; i++)
                array.SetValue(items[i], i);
            return array;
        }
        var list = (IList)Activator.CreateInstance(Type)!;
        foreach (var item in items)
            list.Add(item);
        return list;
    }

    /// <summary>What a copy has in place of a value: the copied object for one that was copied with it, and lists and records of its own.</summary>
    protected static object? Twin(object? value) => value switch
    {
        null or string => value,
        SceneObject thing => thing.Twin ?? thing,
        Component component => component.Twin ?? component,
        Array array => CopyArray(array),
        IList list => CopyList(list),
        _ => AuthoredType.IsRecord(value.GetType()) ? CopyRecord(value) : value,
    };

    /// <summary>Whether nothing of a type belongs to one object alone: numbers, texts, pictures and other content.</summary>
    protected static bool IsShared(Type type) =>
        type.IsValueType || type == typeof(string)
        || (type is { IsInterface: false, IsArray: false } && type != typeof(object) && !type.IsAssignableTo(typeof(IList))
            && !type.IsAssignableTo(typeof(SceneObject)) && !type.IsAssignableTo(typeof(Component)) && !AuthoredType.IsRecord(type));

    private static Array CopyArray(Array array)
    {
        if (array.Length == 0)
            return array;
        var copy = (Array)array.Clone();
        if (IsShared(array.GetType().GetElementType()!))
            return copy;
        for (var i = 0; i < copy.Length; i++)
            copy.SetValue(Twin(copy.GetValue(i)), i);
        return copy;
    }

    private static IList CopyList(IList list)
    {
        var copy = (IList)Activator.CreateInstance(list.GetType())!;
        foreach (var item in list)
            copy.Add(Twin(item));
        return copy;
    }

    private static object CopyRecord(object record)
    {
        var type = AuthoredType.Of(record.GetType());
        var copy = type.Create();
        foreach (var member in type.Members)
            member.Copy(record, copy);
        return copy;
    }
}
