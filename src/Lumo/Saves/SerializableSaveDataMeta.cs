namespace Lumo.Saves;

/// <summary>A saved <see cref="UserDataItem"/>.</summary>
public class SerializableSaveDataMeta
{
    public string? username;
}
