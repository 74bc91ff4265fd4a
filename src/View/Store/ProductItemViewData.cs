using Lumo.Platform.Graphics;

namespace Lumo.View.Store;

public record struct ProductItemViewData(
    bool empty, Sprite? icon, BlueprintViewData blueprint, bool isBlueprint, bool isBlueprintMobile, string text, string price, bool interactable)
{
    public static readonly ProductItemViewData Empty = new() { empty = true };
}
