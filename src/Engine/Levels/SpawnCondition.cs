namespace Lumo.Engine.Levels;

/// <summary>Whether a kind of entity may be on a cell at all.</summary>
public abstract class SpawnCondition
{
    /// <summary>The reason against it, or null.</summary>
    public abstract NamespaceID? GetSpawnError(PlacementDefinition placement, LawnGrid grid, EntityDefinition entity);
}
