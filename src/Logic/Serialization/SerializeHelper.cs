using MongoDB.Bson.Serialization;
using MongoDB.Bson.Serialization.Conventions;

namespace Lumo.Logic.Serialization;

/// <summary>The format of all files that the game keeps: one line of text for each saved object.</summary>
public static partial class SerializeHelper
{
    private static readonly ConventionPack conventions = [new CustomClassMapConvention()];
    private static readonly SavedClasses classes = new(conventions);
    private static bool isInited;

    /// <summary>To be called once, before anything is saved or read.</summary>
    public static void init(string defaultNsp)
    {
        if (isInited)
            return;
        isInited = true;
        ValueSerializers.Register(defaultNsp);
        RegisterSerializer(new SpriteReferenceSerializer(defaultNsp));
        BsonSerializer.RegisterSerializationProvider(classes);
        foreach (var type in frameworkClasses)
            RegisterClass(type);
    }

    public static void RegisterSerializer<T>(IBsonSerializer<T> serializer) => BsonSerializer.RegisterSerializer(serializer);

    /// <summary>Has a class written with all its members, and lets files name it. To be called before anything is saved or read.</summary>
    public static void RegisterClass<T>() => RegisterClass(typeof(T));
    public static void RegisterClass(Type type) => classes.Register(type);

    public static string ToBson(object obj, bool readFriendly = false)
    {
        using var text = new StringWriter();
        WriteBson(text, obj, readFriendly);
        return text.ToString();
    }

    /// <summary>The same, straight into a file.</summary>
    public static void WriteBson(TextWriter text, object obj, bool readFriendly = false)
    {
        using var writer = new SaveTextWriter(text, readFriendly);
        // As any object, so that the text begins with the class.
        BsonSerializer.LookupSerializer(obj.GetType())
            .Serialize(BsonSerializationContext.CreateRoot(writer), new BsonSerializationArgs { NominalType = typeof(object) }, obj);
    }

    /// <summary>Throws for a text that is not exactly one saved object of that class.</summary>
    public static T FromBson<T>(string bson)
    {
        using var reader = new StringReader(bson);
        var result = ReadBson<T>(reader);
        if (!string.IsNullOrWhiteSpace(reader.ReadToEnd()))
            throw new FormatException("Something follows a saved document.");
        return result;
    }

    /// <summary>Reads the next object of a file that holds several.</summary>
    public static T ReadBson<T>(TextReader reader)
    {
        using var text = new SaveTextReader(reader);
        return BsonSerializer.LookupSerializer<T>().Deserialize(BsonDeserializationContext.CreateRoot(text));
    }
}
