/*
 * Tells which payload of a HeldHighlight to read.
 */
namespace Lumo.Logic.HeldItems;

public enum HeldHighlightMode
{
    /// <summary>
    /// Must stay 0, because HeldHighlight.None is the struct's default value.
    /// </summary>
    None = 0,
    Entity = 1,
    Grid = 2,
}
