using Lumo.Platform.Pointers;
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Store;

/// <summary>Something that is for sale.</summary>
public sealed class StoreProductItem : Component, IPointerEnterHandler, IPointerExitHandler
{
    public Button button = null!;
    public SceneObject root = null!;
    public Image iconImage = null!;
    public SceneObject blueprintRoot = null!;
    public Blueprint? blueprintStandalone;
    public Blueprint? blueprintMobile;
    public Label iconText = null!;
    public Label priceText = null!;

    public event Action<StoreProductItem>? OnClick;
    public event Action<StoreProductItem>? OnPointerEnter;
    public event Action<StoreProductItem>? OnPointerExit;

    public void UpdateItem(ProductItemViewData viewData)
    {
        root.Active = !viewData.empty;
        (iconImage.Sprite, iconImage.Enabled) = (viewData.icon, !viewData.isBlueprint && viewData.icon is not null);
        blueprintRoot.Active = viewData.isBlueprint;
        Show(blueprintStandalone, viewData.blueprint, !viewData.isBlueprintMobile);
        Show(blueprintMobile, viewData.blueprint, viewData.isBlueprintMobile);
        (iconText.Text, priceText.Text) = (viewData.text ?? string.Empty, viewData.price ?? string.Empty);
        button.Interactable = viewData.interactable;
    }

    protected override void OnCreate() => button.OnClick += () => OnClick?.Invoke(this);

    void IPointerEnterHandler.OnPointerEnter(PointerEvent pointer) => OnPointerEnter?.Invoke(this);
    void IPointerExitHandler.OnPointerExit(PointerEvent pointer) => OnPointerExit?.Invoke(this);

    private static void Show(Blueprint? card, BlueprintViewData viewData, bool visible)
    {
        if (card is null)
            return;
        card.Object.Active = visible;
        card.UpdateView(viewData);
    }
}
