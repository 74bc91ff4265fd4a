namespace Lumo.Playthrough;

/// <summary>A stage without waves, so that nobody comes but those whom a trial brings.</summary>
public sealed class EndlessNight() : StageDefinition(ID.SpaceName, ID.Path)
{
    public static readonly NamespaceID ID = new("bench", "endless_night");
}
