/*
 * Holds the property keys of lawn cells and typed accessors over them. The fields are keys, not
 * values: a value lives in the LawnGrid or GridDefinition that is asked. Cells are read here,
 * while the setters write to definitions.
 */
namespace Lumo.Logic.Grids;

/// <summary>What the framework knows of the cells of the lawn.</summary>
[PropertyRegistryRegion("grid")]
public static class LogicGridProps
{
    /// <summary>The cell is a slab.</summary>
    public static readonly PropertyMeta<bool> IS_SLAB = new("is_slab");
    /// <summary>Water cell.</summary>
    public static readonly PropertyMeta<bool> IS_WATER = new("is_water");
    /// <summary>Cloud (air) cell.</summary>
    public static readonly PropertyMeta<bool> IS_AIR = new("is_air");
    /// <summary>Wet cell.</summary>
    public static readonly PropertyMeta<bool> IS_WET = new("is_wet");
    /// <summary>Slope of the cell.</summary>
    public static readonly PropertyMeta<float> SLOPE = new("slope");
    /// <summary>Picture drawn over the cell.</summary>
    public static readonly PropertyMeta<SpriteReference> OVERLAY_SPRITE = new("overlay_sprite");
    /// <summary>The cell is disabled.</summary>
    public static readonly PropertyMeta<bool> DISABLED = new("disabled");
    /// <summary>Drawing layer of the cell's view.</summary>
    public static readonly PropertyMeta<string> SORTING_LAYER = new("sorting_layer", "Ground");
    /// <summary>Drawing order within that layer.</summary>
    public static readonly PropertyMeta<int> SORTING_ORDER = new("sorting_order");

    public static bool IsSlab(this LawnGrid grid) => grid.GetProperty(IS_SLAB);

    /// <summary>
    /// Asks the definition, for callers that have no cell at hand; the overload for a cell is the
    /// one that IsLand uses.
    /// </summary>
    public static bool IsWater(this GridDefinition definition) => definition.GetProperty(IS_WATER);
    public static bool IsWater(this LawnGrid grid) => grid.GetProperty(IS_WATER);

    /// <summary>
    /// Cloud and air are one flag here: both overloads read IS_AIR, so a change to that key also
    /// reaches IsLand.
    /// </summary>
    public static bool IsCloud(this GridDefinition definition) => definition.GetProperty(IS_AIR);
    public static bool IsCloud(this LawnGrid grid) => grid.GetProperty(IS_AIR);

    public static bool IsWet(this LawnGrid grid) => grid.GetProperty(IS_WET);

    public static float GetSlope(this LawnGrid grid) => grid.GetProperty(SLOPE);
    public static void SetSlope(this GridDefinition definition, float value) => definition.SetProperty(SLOPE, value);

    /// <summary>
    /// May be null, so whoever draws the cell must cope with having no overlay.
    /// </summary>
    public static SpriteReference? GetOverlaySprite(this LawnGrid grid) => grid.GetProperty(OVERLAY_SPRITE);
    public static void SetOverlaySprite(this GridDefinition definition, SpriteReference? value) =>
        definition.SetProperty(OVERLAY_SPRITE, value);

    public static bool IsDisabled(this LawnGrid grid) => grid.GetProperty(DISABLED);

    public static string? GetSortingLayer(this LawnGrid grid) => grid.GetProperty(SORTING_LAYER);

    public static int GetSortingOrder(this LawnGrid grid) => grid.GetProperty(SORTING_ORDER);

    /// <summary>
    /// Land has no flag of its own; it is what remains when is_water and is_air are both false. A
    /// slab or a wet cell therefore still counts as land, and a new kind of cell would too until it
    /// is excluded here.
    /// </summary>
    public static bool IsLand(this LawnGrid grid) => !grid.IsWater() && !grid.IsCloud();
}
