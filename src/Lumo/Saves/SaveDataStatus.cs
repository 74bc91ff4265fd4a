namespace Lumo.Saves;

/// <summary>What the player has to be told about the profiles when the game starts.</summary>
public sealed class SaveDataStatus
{
    private readonly List<int> corruptedUserIndexes = [];

    public SaveDataState State { get; set; }

    public void AddCorruptedUserIndex(int index) => corruptedUserIndexes.Add(index);
    public int[] GetCorruptedUserIndexes() => [.. corruptedUserIndexes];
}
