namespace Lumo.Saves;

/// <summary>The content of "users.dat".</summary>
public class SerializableUserDataList
{
    public int currentUserIndex;
    /// <summary>One for each slot, nothing for an empty one.</summary>
    public SerializableSaveDataMeta?[]? metas;
}
