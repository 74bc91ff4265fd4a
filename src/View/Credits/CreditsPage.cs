using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Credits;

public sealed class CreditsPage : Component
{
    public ElementList categories = null!;
    public Button backButton = null!;

    public event Action? OnBackButtonClick;

    public void UpdateCredits(CreditsCategoryViewData[] viewData) =>
        categories.updateList(viewData.Length, (i, item) => item.Get<CreditsCategory>()!.UpdateCategory(viewData[i].name, viewData[i].entries));

    protected override void OnCreate() => backButton.OnClick += () => OnBackButtonClick?.Invoke();
}
