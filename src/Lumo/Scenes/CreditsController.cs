using Lumo.Platform.Scenes;
using Lumo.View.Credits;

namespace Lumo.Scenes;

/// <summary>Thanks those who made the game.</summary>
public sealed class CreditsController : GameComponent
{
    public CreditsPage ui = null!;

    public void Display()
    {
        var languages = Main.LanguageManager;
        ui.UpdateCredits([.. Main.ResourceManager.GetAllCreditsCategories().Select(category => new CreditsCategoryViewData(
            languages.GetTextParticular(category.Name, LogicStrings.CONTEXT_CREDITS_CATEGORY),
            [.. category.Entries.Select(entry => languages.GetTextParticular(entry, LogicStrings.CONTEXT_STAFF_NAME))]))]);
        Object.Active = true;
    }

    public void Hide() => Object.Active = false;

    protected override void OnCreate() => ui.OnBackButtonClick += Hide;
}
