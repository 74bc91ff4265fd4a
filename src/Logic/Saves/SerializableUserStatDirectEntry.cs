namespace Lumo.Logic.Saves;

/// <summary>The saved form of <see cref="UserStatDirectEntry"/>.</summary>
public class SerializableUserStatDirectEntry
{
    public string? id;
    public long value;
}
