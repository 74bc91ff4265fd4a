namespace Lumo.Bench.Battle;

/// <summary>A stage without waves, so that nothing but the measurement brings enemies.</summary>
internal sealed class EndlessNight() : StageDefinition(ID.SpaceName, ID.Path)
{
    public static readonly NamespaceID ID = new("bench", "endless_night");
}
