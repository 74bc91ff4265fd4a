namespace Lumo.Logic.Saves;

/// <summary>One statistic of a category, such as how often an enemy was beaten.</summary>
public class UserStatEntry(NamespaceID id)
{
    public NamespaceID ID { get; } = id;
    public long Value { get; set; }

    public SerializableUserStatEntry ToSerializable() => new() { id = ID, value = Value };

    public static UserStatEntry? FromSerializable(SerializableUserStatEntry serializable)
    {
        if (!NamespaceID.IsValid(serializable.id))
        {
            Log.LogException(MissingSerializeDataException.Property<UserStatEntry>("id"));
            return null;
        }
        return new(serializable.id) { Value = serializable.value };
    }
}
