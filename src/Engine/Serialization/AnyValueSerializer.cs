/*
 * Writes the types that BSON can tell apart by itself as plain values, and everything else as a
 * document that begins with its type's name in "_t". Saved classes write that name themselves,
 * while other values are wrapped, with the value under "_v". Reading branches on the BSON type
 * and, for a document, finds the type by that name before choosing its serializer. Both directions
 * must agree on the form, so they share NamesItsType.
 */
using MongoDB.Bson;
using MongoDB.Bson.IO;
using MongoDB.Bson.Serialization;
using MongoDB.Bson.Serialization.Serializers;

namespace Lumo.Engine.Serialization;

/// <summary>
/// Saves a value that is declared as any object, such as a property's, so that it comes back as exactly the type it was. Register it for
/// <see cref="object"/> before anything is saved.
/// </summary>
public class AnyValueSerializer : SerializerBase<object?>
{
    public static readonly AnyValueSerializer Instance = new();

    public override void Serialize(BsonSerializationContext context, BsonSerializationArgs args, object? value)
    {
        var writer = context.Writer;
        switch (value)
        {
            case null: writer.WriteNull(); break;
            case bool flag: writer.WriteBoolean(flag); break;
            case int number: writer.WriteInt32(number); break;
            case long number: writer.WriteInt64(number); break;
            case double number: writer.WriteDouble(number); break;
            case string text: writer.WriteString(text); break;
            // A float comes here too: written as a plain double, it would come back as a double.
            // Boxed enums do not match the int case either.
            default: SerializeTyped(context, value); break;
        }
    }

    public override object? Deserialize(BsonDeserializationContext context, BsonDeserializationArgs args)
    {
        var reader = context.Reader;
        var type = reader.GetCurrentBsonType();
        switch (type)
        {
            case BsonType.Null: reader.ReadNull(); return null;
            case BsonType.Boolean: return reader.ReadBoolean();
            case BsonType.Int32: return reader.ReadInt32();
            case BsonType.Int64: return reader.ReadInt64();
            case BsonType.Double: return reader.ReadDouble();
            case BsonType.String: return reader.ReadString();
            case BsonType.Document: return DeserializeTyped(context);
            // Arrays, for one, are never written bare by this class, so a bare one is refused.
            default: throw CreateCannotDeserializeFromBsonTypeException(type);
        }
    }

    private static void SerializeTyped(BsonSerializationContext context, object value)
    {
        var type = value.GetType();
        var name = SavedTypes.NameOf(type);
        // Better no file than one that cannot be read.
        if (SavedTypes.Find(name) != type)
            throw new BsonSerializationException($"Cannot save a value of type {type}: no property or saved class declares it.");
        var serializer = BsonSerializer.LookupSerializer(type);
        if (NamesItsType(serializer))
        {
            // The nominal type is object, so that the class serializer sees a difference from the
            // actual type and writes "_t".
            serializer.Serialize(context, new BsonSerializationArgs { NominalType = typeof(object) }, value);
            return;
        }
        context.Writer.WriteStartDocument();
        context.Writer.WriteString("_t", name);
        context.Writer.WriteName("_v");
        // Here the nominal type is the value's own, as the wrapper already names it. A float 1.5
        // becomes a document with its type name in "_t" and 1.5 in "_v".
        serializer.Serialize(context, new BsonSerializationArgs { NominalType = type }, value);
        context.Writer.WriteEndDocument();
    }

    private static object? DeserializeTyped(BsonDeserializationContext context)
    {
        var reader = context.Reader;
        // Marks the place before the document opens, because the name must be read before it is
        // known who reads the rest.
        var start = reader.GetBookmark();
        reader.ReadStartDocument();
        // The type has to be read before the name. An empty document fails at the first test, so
        // no name is asked of it.
        if (reader.ReadBsonType() != BsonType.String || reader.ReadName() != "_t")
            throw new FormatException("A saved object does not begin with its type.");
        var name = reader.ReadString();
        var type = SavedTypes.Find(name) ?? throw new FormatException($"Unknown discriminator value '{name}'.");
        var serializer = BsonSerializer.LookupSerializer(type);
        if (NamesItsType(serializer))
        {
            // A class serializer expects the whole document, "_t" included, so the reader goes
            // back to its start.
            reader.ReturnToBookmark(start);
            return serializer.Deserialize(context, new BsonDeserializationArgs { NominalType = type });
        }
        // Throws if the next element has another name; the order "_t", then "_v" is part of the
        // format.
        reader.ReadName("_v");
        var value = serializer.Deserialize(context, new BsonDeserializationArgs { NominalType = type });
        reader.ReadEndDocument();
        return value;
    }

    // Saved classes carry the name of their type among their own elements; other values are wrapped.
    private static bool NamesItsType(IBsonSerializer serializer) =>
        serializer is IBsonPolymorphicSerializer { IsDiscriminatorCompatibleWithObjectSerializer: true };
}
