namespace Lumo.Levels.Components;

/// <summary>A light source and whom it lights, by identifiers.</summary>
public sealed class SerializableLightSourceInfo
{
    public long id;
    public long[]? illuminatingEntities;
}
