namespace Lumo.Logic.Saves;

/// <summary>A statistic that stands for itself, outside any category.</summary>
public class UserStatDirectEntry(string id)
{
    public string ID { get; } = id;
    public long Value { get; set; }

    public SerializableUserStatDirectEntry ToSerializable() => new() { id = ID, value = Value };

    public static UserStatDirectEntry? FromSerializable(SerializableUserStatDirectEntry serializable)
    {
        if (string.IsNullOrEmpty(serializable.id))
        {
            Log.LogException(MissingSerializeDataException.Property<UserStatDirectEntry>("id"));
            return null;
        }
        return new(serializable.id) { Value = serializable.value };
    }
}
