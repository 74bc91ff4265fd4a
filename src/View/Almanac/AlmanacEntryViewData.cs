/*
 * Carries what AlmanacEntry and AlmanacEntryGroupUI draw.
 */
using Lumo.Platform.Graphics;

namespace Lumo.View.Almanac;

/// <summary>What a cell of the almanac shows.</summary>
public record struct AlmanacEntryViewData(bool empty, Sprite? sprite, Color color, Vector2 offset)
{
    /// <summary>
    /// AlmanacEntry switches its root object off for this one, so the other values are not seen.
    /// </summary>
    public static readonly AlmanacEntryViewData Empty = new(true, null, new(0, 0, 0, 0), Vector2.Zero);
}

public record struct AlmanacEntryGroupViewData(string name, AlmanacEntryViewData[] entries);
