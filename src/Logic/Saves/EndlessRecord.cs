namespace Lumo.Logic.Saves;

/// <summary>How far an endless stage has come.</summary>
public class EndlessRecord(string id)
{
    public int currentFlag;

    /// <summary>The stage's path inside its mod.</summary>
    public string ID { get; } = id;

    public int GetMaxFlags() => currentFlag;
    public void SetMaxFlags(int flags) => currentFlag = flags;

    public SerializableEndlessRecord ToSerializable() => new() { id = ID, currentFlag = currentFlag };

    public static EndlessRecord? FromSerializable(SerializableEndlessRecord serializable)
    {
        if (string.IsNullOrEmpty(serializable.id))
        {
            Log.LogException(MissingSerializeDataException.Property<SerializableEndlessRecord>("id"));
            return null;
        }
        return new(serializable.id) { currentFlag = serializable.currentFlag };
    }
}
