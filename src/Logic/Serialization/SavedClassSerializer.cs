using System.Reflection;
using System.Runtime.CompilerServices;
using MongoDB.Bson;
using MongoDB.Bson.IO;
using MongoDB.Bson.Serialization;
using MongoDB.Bson.Serialization.Serializers;

namespace Lumo.Logic.Serialization;

/// <summary>
/// Writes and reads a class by its layout. Where something more general is declared, the object begins with the name of its class, and only
/// classes of the table are ever made.
/// </summary>
/// <remarks>The library's own serializer compiles code for each member, which takes longer than to save a battle.</remarks>
internal class SavedClassSerializer<T> : SerializerBase<T?>, IBsonPolymorphicSerializer, ISavedClassSerializer where T : class
{
    private const string TAG = "_t";
    private static readonly bool hasPlainConstructor =
        typeof(T).GetConstructor(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic, []) is not null;
    private readonly SavedMember[] members;
    private readonly Dictionary<string, SavedMember> membersByName;
    private readonly bool ignoresOthers;

    public SavedClassSerializer(BsonClassMap layout)
    {
        members = [.. layout.AllMemberMaps.Select(member => new SavedMember(member))];
        membersByName = members.ToDictionary(member => member.Name);
        ignoresOthers = layout.IgnoreExtraElements;
    }

    public bool IsDiscriminatorCompatibleWithObjectSerializer => true;

    public override void Serialize(BsonSerializationContext context, BsonSerializationArgs args, T? value)
    {
        if (value is null)
        {
            context.Writer.WriteNull();
            return;
        }
        if (value.GetType() != typeof(T))
        {
            BsonSerializer.LookupSerializer(value.GetType()).Serialize(context, args, value);
            return;
        }
        context.Writer.WriteStartDocument();
        if (args.NominalType != typeof(T))
            context.Writer.WriteString(TAG, GetTag(args.NominalType));
        foreach (var member in members)
            member.Write(context, value);
        context.Writer.WriteEndDocument();
    }

    public override T? Deserialize(BsonDeserializationContext context, BsonDeserializationArgs args)
    {
        var reader = context.Reader;
        var kind = reader.GetCurrentBsonType();
        if (kind == BsonType.Null)
        {
            reader.ReadNull();
            return null;
        }
        if (kind != BsonType.Document)
            throw CreateCannotDeserializeFromBsonTypeException(kind);
        reader.ReadStartDocument();
        var name = ReadName(reader);
        if (name != TAG)
            return (T)ReadMembers(context, name);
        var type = FindClass(reader.ReadString());
        var serializer = type == typeof(T) ? this : (ISavedClassSerializer)BsonSerializer.LookupSerializer(type);
        return (T)serializer.ReadMembers(context, ReadName(reader));
    }

    public object ReadMembers(BsonDeserializationContext context, string? first)
    {
        var reader = context.Reader;
        var result = hasPlainConstructor ? Activator.CreateInstance(typeof(T), true)! : RuntimeHelpers.GetUninitializedObject(typeof(T));
        foreach (var member in members)
            member.Clear(result);
        for (var name = first; name is not null; name = ReadName(reader))
        {
            if (membersByName.TryGetValue(name, out var member))
                member.Read(context, result);
            else if (ignoresOthers)
                reader.SkipValue();
            else
                throw new FormatException($"Element '{name}' does not match any field or property of class {typeof(T)}.");
        }
        reader.ReadEndDocument();
        return result;
    }

    private static string GetTag(Type declared)
    {
        var name = SavedTypes.NameOf(typeof(T));
        // Better no file than one that cannot be read.
        if (declared != typeof(object) && SavedTypes.Find(name) != typeof(T))
            throw new BsonSerializationException($"Cannot save a {typeof(T)} as a {declared}: it is not registered.");
        return name;
    }

    private static Type FindClass(string tag)
    {
        if (tag == SavedTypes.NameOf(typeof(T)))
            return typeof(T);
        return SavedTypes.Find(tag) is { } type && typeof(T).IsAssignableFrom(type)
            ? type
            : throw new BsonSerializationException($"Unknown discriminator value '{tag}'.");
    }

    // Nothing at the end.
    private static string? ReadName(IBsonReader reader) => reader.ReadBsonType() == BsonType.EndOfDocument ? null : reader.ReadName();
}

/// <summary>Goes on with a document whose first element has told the class.</summary>
internal interface ISavedClassSerializer
{
    /// <param name="first">The name that was read already; none when the document ends there.</param>
    object ReadMembers(BsonDeserializationContext context, string? first);
}
