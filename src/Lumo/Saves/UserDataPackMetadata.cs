namespace Lumo.Saves;

/// <summary>Whose profile an archive holds.</summary>
public sealed record UserDataPackMetadata(string username)
{
    // Nobody can type as many.
    private const int MOST_LETTERS = 100;

    /// <summary>Null, with an entry in the log, when it does not tell, or has a name that nobody can have.</summary>
    public static UserDataPackMetadata? FromSerializable(SerializableUserDataPackMetadata? seri)
    {
        if (seri?.username is { Length: > 0 and <= MOST_LETTERS })
            return new UserDataPackMetadata(seri.username);
        Log.LogException(MissingSerializeDataException.Property<SerializableUserDataPackMetadata>(nameof(SerializableUserDataPackMetadata.username)));
        return null;
    }
}
