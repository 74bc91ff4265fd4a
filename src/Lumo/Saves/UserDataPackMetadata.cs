namespace Lumo.Saves;

/// <summary>Whose profile an archive holds.</summary>
public sealed record UserDataPackMetadata(string username)
{
    /// <summary>Null, with an entry in the log, when it does not tell.</summary>
    public static UserDataPackMetadata? FromSerializable(SerializableUserDataPackMetadata? seri)
    {
        if (!string.IsNullOrEmpty(seri?.username))
            return new UserDataPackMetadata(seri.username);
        Log.LogException(MissingSerializeDataException.Property<SerializableUserDataPackMetadata>(nameof(SerializableUserDataPackMetadata.username)));
        return null;
    }
}
