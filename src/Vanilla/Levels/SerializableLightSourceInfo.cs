namespace Lumo.Vanilla.Levels;

/// <summary>A light source and whom it lights, by identifiers.</summary>
public sealed class SerializableLightSourceInfo
{
    public long id;
    public long[]? illuminatingEntities;
}
