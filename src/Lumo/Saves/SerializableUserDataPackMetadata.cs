namespace Lumo.Saves;

/// <summary>What a profile's archive says about itself.</summary>
public class SerializableUserDataPackMetadata
{
    public string? username;
}
