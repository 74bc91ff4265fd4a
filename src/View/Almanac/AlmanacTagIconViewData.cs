using Lumo.Platform.Graphics;

namespace Lumo.View.Almanac;

public record struct AlmanacTagIconLayerViewData(Sprite? sprite, Color tint);

/// <summary>The badge of a tag, from back to front.</summary>
public record struct AlmanacTagIconViewData(AlmanacTagIconLayerViewData background, AlmanacTagIconLayerViewData main, AlmanacTagIconLayerViewData mark);

/// <summary>A badge in a text: it lies over the link that keeps its place there.</summary>
public record struct AlmanacDescriptionTagViewData(string linkID, AlmanacTagIconViewData icon, Vector2 size);
