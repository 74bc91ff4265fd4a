namespace Lumo.Logic.Saves;

/// <summary>The saved form of <see cref="UserStatCategory"/>.</summary>
public class SerializableUserStatCategory
{
    public string? name;
    public SerializableUserStatEntry[]? entries;
}
