namespace Lumo.Logic.Saves;

/// <summary>The saved form of <see cref="UserStatEntry"/>.</summary>
public class SerializableUserStatEntry
{
    public NamespaceID? id;
    public long value;
}
