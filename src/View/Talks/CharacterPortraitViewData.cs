using Lumo.Platform.Graphics;

namespace Lumo.View.Talks;

/// <summary>A portrait before it is put together; all in pixels from the lower left.</summary>
public record struct CharacterPortraitViewData(int width, int height, CharacterPortraitLayerViewData[] layers);

/// <summary>The place is that of the picture's upper left corner.</summary>
public record struct CharacterPortraitLayerViewData(Vector2 position, Vector2 size, Sprite? sprite);
