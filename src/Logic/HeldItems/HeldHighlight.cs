/*
 * Pairs a highlight mode with its payload: the factories fill entity for Entity and grids for Grid
 * and leave the other null, so building through them keeps mode and payload in step.
 */
namespace Lumo.Logic.HeldItems;

/// <summary>What lights up under the thing in hand.</summary>
public readonly record struct HeldHighlight(HeldHighlightMode mode, Entity? entity, HeldHighlightGrid[]? grids)
{
    public static readonly HeldHighlight None = default;

    public static HeldHighlight Entity(Entity entity) => new(HeldHighlightMode.Entity, entity, null);
    public static HeldHighlight Green(LawnGrid grid, float start, float end) => Green([grid], start, end);
    public static HeldHighlight Red(LawnGrid grid) => Red([grid]);
    /// <summary>
    /// ToArray runs the query at once, so the highlight keeps a fixed array.
    /// </summary>
    public static HeldHighlight Green(IEnumerable<LawnGrid> grids, float start, float end) =>
        new(HeldHighlightMode.Grid, null, grids.Select(grid => HeldHighlightGrid.Green(grid, start, end)).ToArray());
    public static HeldHighlight Red(IEnumerable<LawnGrid> grids) =>
        new(HeldHighlightMode.Grid, null, grids.Select(HeldHighlightGrid.Red).ToArray());
}
