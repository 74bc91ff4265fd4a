using System.Collections;
using System.Reflection;
using Lumo.Platform.Scenes;

namespace Lumo.Platform.Templates;

/// <summary>A field or property that templates write and copies take over.</summary>
internal abstract class AuthoredMember(string name, Type type)
{
    /// <summary>As templates write it: "sortingOrder" for SortingOrder and _sortingOrder.</summary>
    public string Name { get; } = name;

    public Type Type { get; } = type;

    /// <summary>What a list holds; null for a single value.</summary>
    public Type? ItemType { get; } = type.IsArray
        ? type.GetElementType()
        : type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>) ? type.GetGenericArguments()[0] : null;

    public abstract object? Get(object owner);
    public abstract void Set(object owner, object? value);

    /// <summary>Gives one owner what the other has.</summary>
    public abstract void Copy(object from, object to);

    public static AuthoredMember Create(PropertyInfo property) =>
        property.GetMethod is not null && property.SetMethod is not null && !property.DeclaringType!.IsValueType
            ? (AuthoredMember)Activator.CreateInstance(typeof(AuthoredProperty<,>).MakeGenericType(property.DeclaringType, property.PropertyType), NameOf(property), property)!
            : new AuthoredField(NameOf(property), property.PropertyType, property.GetValue, property.SetMethod is null ? null : property.SetValue);

    public static AuthoredMember Create(FieldInfo field) => new AuthoredField(NameOf(field), field.FieldType, field.GetValue, field.SetValue);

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

    /// <summary>Whether values are simply shared: nothing in them belongs to one object.</summary>
    protected static bool IsShared(Type type) => type.IsValueType || type == typeof(string);

    /// <summary>What a copy has in place of a value: the copied object for one that was copied with it, and lists and records of its own.</summary>
    protected static object? Twin(object? value)
    {
        switch (value)
        {
            case SceneObject thing:
                return thing.Twin ?? thing;
            case Component component:
                return component.Twin ?? component;
            case string or null:
                return value;
            case Array array:
                var copy = (Array)array.Clone();
                if (!IsShared(array.GetType().GetElementType()!))
                {
                    for (var i = 0; i < copy.Length; i++)
                        copy.SetValue(Twin(copy.GetValue(i)), i);
                }
                return copy;
            case IList list:
                var items = (IList)Activator.CreateInstance(list.GetType())!;
                foreach (var item in list)
                    items.Add(Twin(item));
                return items;
        }
        if (!AuthoredType.IsRecord(value.GetType()))
            return value;
        var type = AuthoredType.Of(value.GetType());
        var record = type.Create();
        foreach (var member in type.Members)
            member.Copy(value, record);
        return record;
    }

    private static string NameOf(MemberInfo member)
    {
        var name = member.Name.TrimStart('_');
        return char.ToLowerInvariant(name[0]) + name[1..];
    }

    private sealed class AuthoredField(string name, Type type, Func<object, object?> get, Action<object, object?>? set) : AuthoredMember(name, type)
    {
        public override object? Get(object owner) => get(owner);

        public override void Set(object owner, object? value)
        {
            if (set is not null)
            {
                set(owner, value);
                return;
            }
            var list = (IList)get(owner)!;
            list.Clear();
            foreach (var item in (IList)value!)
                list.Add(item);
        }

        public override void Copy(object from, object to)
        {
            if (Get(from) is { } value)
                Set(to, IsShared(Type) ? value : Twin(value));
            else if (Get(to) is not null)
                Set(to, null);
        }
    }

    private sealed class AuthoredProperty<TOwner, T>(string name, PropertyInfo property) : AuthoredMember(name, typeof(T)) where TOwner : class
    {
        private static readonly bool isShared = IsShared(typeof(T));
        private readonly Func<TOwner, T> get = property.GetMethod!.CreateDelegate<Func<TOwner, T>>();
        private readonly Action<TOwner, T> set = property.SetMethod!.CreateDelegate<Action<TOwner, T>>();

        public override object? Get(object owner) => get((TOwner)owner);
        public override void Set(object owner, object? value) => set((TOwner)owner, (T)value!);

        public override void Copy(object from, object to)
        {
            var value = get((TOwner)from);
            if (!isShared)
                value = (T)Twin(value)!;
            // Setting costs more than looking, and most members are as they came.
            if (!EqualityComparer<T>.Default.Equals(value, get((TOwner)to)))
                set((TOwner)to, value);
        }
    }
}
