/*
 * Looks up an armor's position and scale in the entity's shape definition. The plain getters
 * return the shape's own values, while the display ones multiply them by the entity's final
 * display scale.
 */
namespace Lumo.Logic.Entities;

// Where armor sits on an entity, as its shape says.
public static partial class LogicEntityExt
{
    public static Vector3 GetArmorOffset(this Entity entity, NamespaceID slot, NamespaceID armorID) =>
        entity.GetShape()?.GetArmorPosition(slot, armorID) ?? Vector3.Zero;

    public static Vector3 GetArmorScale(this Entity entity, NamespaceID slot, NamespaceID armorID) =>
        entity.GetShape()?.GetArmorScale(slot, armorID) ?? Vector3.One;

    public static Vector3 GetArmorDisplayPosition(this Entity entity, NamespaceID slot, NamespaceID armorID)
    {
        // Scaled per axis, then moved: position (0, 50, 0) at scale 2 on an entity at (100, 0, 0)
        // gives (100, 100, 0).
        if (entity.GetShape() is { } shape)
            return Vector3.Scale(shape.GetArmorPosition(slot, armorID), entity.GetFinalDisplayScale()) + entity.Position;
        var bounds = entity.GetBounds();
        // Without a shape the armor goes to the top centre of the bounds.
        return bounds.Center + Vector3.Up * bounds.Extents.Y;
    }

    public static Vector3 GetArmorDisplayScale(this Entity entity, NamespaceID slot, NamespaceID armorID) =>
        entity.GetShape() is { } shape ? Vector3.Scale(shape.GetArmorScale(slot, armorID), entity.GetFinalDisplayScale()) : Vector3.One;

    /// <summary>
    /// Null when the entity names no shape, which sends the callers to their fallbacks.
    /// </summary>
    private static ShapeDefinition? GetShape(this Entity entity) =>
        entity.GetShapeID() is { } id ? entity.Level.Content.GetShapeDefinition(id) : null;
}
