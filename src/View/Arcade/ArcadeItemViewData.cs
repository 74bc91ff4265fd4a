/*
 * Carries what the arcade's items and categories show.
 */
using Lumo.Platform.Graphics;

namespace Lumo.View.Arcade;

public record struct ArcadeItemViewData(bool empty, Sprite? sprite, string hint, string name, Sprite? clearSprite, bool unlocked)
{
    /// <summary>
    /// Name and hint stay null here despite their types; ArcadeItem.UpdateItem turns them into
    /// empty strings.
    /// </summary>
    public static readonly ArcadeItemViewData Empty = new() { empty = true };
}

public record struct ArcadeCategoryItemViewData(Sprite? sprite);
