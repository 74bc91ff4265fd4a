/*
 * Draws one layer of a badge; without a sprite the image is disabled, so that no bare tint is
 * left.
 */
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Almanac;

public sealed class AlmanacTagIconLayer : Component
{
    public Image image = null!;

    public void UpdateView(AlmanacTagIconLayerViewData viewData) =>
        (image.Sprite, image.Enabled, image.Color) = (viewData.sprite, viewData.sprite is not null, viewData.tint);
}
