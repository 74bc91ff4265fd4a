using Lumo.Platform.Graphics;
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;
using Lumo.View.Talks;

namespace Lumo.View.Store;

/// <summary>A counter, a shopkeeper, and what he would like to get rid of.</summary>
public sealed class StoreUI : Component
{
    public SceneObject storeUIRoot = null!;
    public Image background = null!;
    public SpeechBubble speechBubble = null!;
    public Button returnButton = null!;
    public Button prevPageButton = null!;
    public Button nextPageButton = null!;
    public Label pageText = null!;

    /// <summary>Holds the buttons, where there is more than one page.</summary>
    public SceneObject? leaf;
    public MoneyPanel moneyPanel = null!;
    public ElementList products = null!;

    public event Action? OnReturnClick;
    public event Action<bool>? OnPageButtonClick;
    public event Action<int>? OnProductClick;
    public event Action<int>? OnProductPointerEnter;
    public event Action<int>? OnProductPointerExit;

    public void Display() => speechBubble.SetDirection((int)SpeechBubbleDirection.Left);

    public void SetStoreUIVisible(bool visible)
    {
        storeUIRoot.Active = visible;
        speechBubble.SetDirection((int)SpeechBubbleDirection.Left);
    }

    public void SetMoney(string money) => moneyPanel.SetMoney(money);
    public void SetPageNumber(string text) => pageText.Text = text;

    public void SetPageButtonInteractable(bool prev, bool next)
    {
        (prevPageButton.Interactable, nextPageButton.Interactable) = (prev, next);
        leaf?.Active = prev || next;
    }

    public void SetBackground(Sprite? sprite) => background.Sprite = sprite;

    public void ShowTalk(string message)
    {
        speechBubble.SetText(message);
        speechBubble.SetShowing(true);
    }

    public void HideTalk() => speechBubble.SetShowing(false);

    public void SetProducts(ProductItemViewData[] viewDatas) => products.updateList(viewDatas.Length,
        (i, item) => item.Get<StoreProductItem>()!.UpdateItem(viewDatas[i]),
        item =>
        {
            var product = item.Get<StoreProductItem>()!;
            product.OnClick += CallClick;
            product.OnPointerEnter += CallEnter;
            product.OnPointerExit += CallExit;
        },
        item =>
        {
            var product = item.Get<StoreProductItem>()!;
            product.OnClick -= CallClick;
            product.OnPointerEnter -= CallEnter;
            product.OnPointerExit -= CallExit;
        });

    protected override void OnCreate()
    {
        returnButton.OnClick += () => OnReturnClick?.Invoke();
        prevPageButton.OnClick += () => OnPageButtonClick?.Invoke(false);
        nextPageButton.OnClick += () => OnPageButtonClick?.Invoke(true);
    }

    private void CallClick(StoreProductItem item) => OnProductClick?.Invoke(products.indexOf(item));
    private void CallEnter(StoreProductItem item) => OnProductPointerEnter?.Invoke(products.indexOf(item));
    private void CallExit(StoreProductItem item) => OnProductPointerExit?.Invoke(products.indexOf(item));
}
