/*
 * Lists by reflection which members of a class documents may write, once for each class. Of
 * returns the known entry or builds it: Chain orders the class and its bases, Declared picks the
 * members of each, and AuthoredMember.Create wraps them. Copying a record goes through Members and
 * Create, while Find looks a member up by its written name.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Lumo.Platform.Templates;

/// <summary>What templates may write of a class, base classes first.</summary>
internal sealed class AuthoredType
{
    /// <summary>
    /// Threads that ask for a new type together may each build an entry, but all of them get the
    /// one that was stored.
    /// </summary>
    private static readonly ConcurrentDictionary<Type, AuthoredType> known = [];

    private readonly Type type;
    private readonly Dictionary<string, AuthoredMember> names = [];

    private AuthoredType(Type type)
    {
        this.type = type;
        // The first of several equal names stays. A base class thus wins over a derived one, and
        // within a class a property wins over a field: Speed and _speed are both "speed".
        Members = [.. Chain(type).SelectMany(Declared).DistinctBy(m => m.Name)];
        foreach (var member in Members)
            names.TryAdd(member.Name, member);
    }

    public IReadOnlyList<AuthoredMember> Members { get; }

    public static AuthoredType Of(Type type) => known.GetOrAdd(type, static t => new(t));

    /// <summary>Whether each owner has one of its own, which templates write as an element.</summary>
    public static bool IsRecord(Type type) => type.IsClass && type.IsDefined(typeof(AuthoredAttribute));

    public AuthoredMember? Find(string name) => names.GetValueOrDefault(name);

    /// <summary>
    /// Also takes a constructor that is not public, but it must have no parameters.
    /// </summary>
    public object Create() =>
        Activator.CreateInstance(type, true) ?? throw new InvalidOperationException($"{type.Name} cannot be made");

    private static IEnumerable<Type> Chain(Type type)
    {
        // A stack hands out the last type pushed first, so the class nearest to object leads.
        var chain = new Stack<Type>();
        for (var t = type; t is not null && t != typeof(object); t = t.BaseType)
            chain.Push(t);
        return chain;
    }

    private static IEnumerable<AuthoredMember> Declared(Type type)
    {
        // Private members of a base class do not show up when a derived class is asked, so each
        // class is asked for just its own.
        const BindingFlags OWN = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        foreach (var property in type.GetProperties(OWN))
        {
            // Values are read for copying, so a getter is required. Indexers are left out, as they
            // need an argument.
            if (property.GetMethod is not null && property.GetIndexParameters().Length == 0
                && IsAuthored(property, property.PropertyType, property.SetMethod is { IsPublic: true } || IsFilled(property)))
                yield return AuthoredMember.Create(property);
        }
        foreach (var field in type.GetFields(OWN))
        {
            // Private and readonly fields come in only with the attribute.
            if (IsAuthored(field, field.FieldType, field is { IsPublic: true, IsInitOnly: false }))
                yield return AuthoredMember.Create(field);
        }
    }

    // A list that is always there is filled instead of set.
    private static bool IsFilled(PropertyInfo property) =>
        property is { SetMethod: null, GetMethod.IsPublic: true, PropertyType.IsGenericType: true }
        && property.PropertyType.GetGenericTypeDefinition() == typeof(List<>);

    /// <summary>
    /// Delegates and members marked NotAuthored stay out even if they also carry Authored.
    /// </summary>
    private static bool IsAuthored(MemberInfo member, Type type, bool isOpen) =>
        !type.IsAssignableTo(typeof(Delegate)) && !member.IsDefined(typeof(NotAuthoredAttribute))
        && (isOpen || member.IsDefined(typeof(AuthoredAttribute)));
}
