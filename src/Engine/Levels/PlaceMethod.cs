namespace Lumo.Engine.Levels;

/// <summary>A way of putting an entity on a cell, such as an ordinary spawn or an upgrade of what is there.</summary>
public abstract class PlaceMethod
{
    /// <summary>The reason against it, or null.</summary>
    public abstract NamespaceID? GetPlaceError(PlacementDefinition placement, LawnGrid grid, EntityDefinition entity);
    public abstract PlaceOutput PlaceEntity(PlacementDefinition placement, LawnGrid grid, EntityDefinition entity, PlaceParams param);
}
