namespace Lumo.Saves;

/// <summary>A player profile as the list of profiles has it.</summary>
public sealed class UserDataItem
{
    public string? Username { get; set; }

    public SerializableSaveDataMeta ToSerializable() => new() { username = Username };
    public static UserDataItem FromSerializable(SerializableSaveDataMeta seri) => new() { Username = seri.username };
}
