namespace Lumo.Logic.Saves;

/// <summary>The saved form of <see cref="EndlessRecord"/>.</summary>
public class SerializableEndlessRecord
{
    public string? id;
    public int currentFlag;
}
