namespace Lumo.Engine.Levels;

/// <summary>What can be asked of any source.</summary>
public static class LevelSourceReferenceExt
{
    /// <summary>The entity behind a source; null for other sources, and once the entity is gone.</summary>
    public static Entity? GetEntity(this ILevelSourceReference? source, LevelEngine level) =>
        (source as EntitySourceReference)?.GetEntity(level);
}
