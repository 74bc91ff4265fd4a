using System.Reflection;
using MongoDB.Bson.Serialization;
using MongoDB.Bson.Serialization.Attributes;
using MongoDB.Bson.Serialization.Conventions;

namespace Lumo.Logic.Serialization;

/// <summary>
/// The one table of how classes are written: registered ones with all their members, all others in the short layout. Whichever is
/// written or read first makes no difference.
/// </summary>
internal class SavedClasses(ConventionPack shortLayout) : IBsonSerializationProvider
{
    private readonly HashSet<Type> registered = [];
    private readonly Lock gate = new();

    public void Register(Type type)
    {
        lock (gate)
        {
            if (registered.Contains(type))
                return;
            if (BsonClassMap.IsClassMapRegistered(type))
                throw new InvalidOperationException($"{type} was saved or read before it was registered.");
            SavedTypes.Register(type);
            registered.Add(type);
        }
    }

    public IBsonSerializer? GetSerializer(Type type)
    {
        if (IsOurs(type))
        {
            lock (gate)
                return Create(typeof(SavedClassSerializer<>), type, GetLayout(type).Freeze());
        }
        if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>))
            return Create(typeof(ListSerializer<>), type.GenericTypeArguments[0]);
        if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(Dictionary<,>) && type.GenericTypeArguments[0] == typeof(string))
            return Create(typeof(MapSerializer<>), type.GenericTypeArguments[1]);
        return null;
    }

    internal static IEnumerable<FieldInfo> FieldsOf(Type type) => type
        .GetFields(BindingFlags.Instance | BindingFlags.DeclaredOnly | BindingFlags.Public | BindingFlags.NonPublic)
        .OrderBy(field => field.MetadataToken);

    private static IBsonSerializer? Create(Type serializer, Type item, params object[] arguments) =>
        (IBsonSerializer?)Activator.CreateInstance(serializer.MakeGenericType(item), arguments);

    // Interfaces, lists and the system's own types have other serializers.
    private static bool IsOurs(Type type) =>
        !type.IsInterface && !type.IsEnum && !type.IsArray && !type.ContainsGenericParameters
        && !typeof(System.Collections.IEnumerable).IsAssignableFrom(type)
        && type.Namespace?.Split('.')[0] is not ("System" or "MongoDB");

    private BsonClassMap GetLayout(Type type)
    {
        if (BsonClassMap.IsClassMapRegistered(type))
            return BsonClassMap.LookupClassMap(type);
        if (type.IsValueType)
            throw new InvalidOperationException($"{type} would come back empty: make it a class, or give it a serializer.");
        var parent = type.BaseType is { } baseType && IsOurs(baseType) ? GetLayout(baseType) : null;
        var layout = parent is null ? new BsonClassMap(type) : new BsonClassMap(type, parent);
        layout.SetIgnoreExtraElements(false);
        MapAllMembers(layout);
        if (!registered.Contains(type))
            new ConventionRunner(shortLayout).Apply(layout);
        ApplyMarks(layout);
        BsonClassMap.RegisterClassMap(layout);
        return layout;
    }

    private static void MapAllMembers(BsonClassMap layout)
    {
        var type = layout.ClassType;
        foreach (var field in FieldsOf(type))
        {
            if (field is { IsPublic: true, IsInitOnly: false } || field.IsDefined(typeof(BsonElementAttribute)))
                layout.MapMember(field);
        }
        foreach (var property in type.GetProperties(BindingFlags.Instance | BindingFlags.DeclaredOnly | BindingFlags.Public))
        {
            if (property is { CanWrite: true, GetMethod: { IsPublic: true } getter } && property.GetIndexParameters().Length == 0
                && getter.GetBaseDefinition() == getter)
                layout.MapMember(property);
        }
    }

    private static void ApplyMarks(BsonClassMap layout)
    {
        foreach (var name in new[] { "Id", "id", "_id" })
        {
            if (layout.GetMemberMap(name) is not { } id || !IsPublic(id.MemberInfo))
                continue;
            id.SetElementName("_id");
            break;
        }
        foreach (var member in layout.DeclaredMemberMaps.ToArray())
        {
            if (member.MemberInfo.IsDefined(typeof(BsonIgnoreAttribute)))
            {
                layout.UnmapMember(member.MemberInfo);
                continue;
            }
            foreach (var mark in member.MemberInfo.GetCustomAttributes().OfType<IBsonMemberMapAttribute>())
                mark.Apply(member);
        }
        foreach (var mark in layout.ClassType.GetCustomAttributes().OfType<IBsonClassMapAttribute>())
            mark.Apply(layout);
    }

    private static bool IsPublic(MemberInfo member) => member is FieldInfo { IsPublic: true } or PropertyInfo;
}
