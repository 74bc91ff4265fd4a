using Lumo.View.Addons;

namespace Lumo.Addons;

/// <summary>The page of what can be added to the game.</summary>
public sealed class AddonsController : MainScenePage
{
    public AddonsUI ui = null!;
    public LanguagePacksController languagePacks = null!;

    public override void Display()
    {
        base.Display();
        DisplayIndex();
        languagePacks.Hide();
    }

    public void DisplayIndex() => ui.SetIndexVisible(true);
    public void SetLoadingVisible(bool visible) => ui.SetLoadingVisible(visible);

    protected override void OnCreate() => ui.OnButtonClick += button =>
    {
        if (button == AddonsUI.Buttons.Return)
            Return();
        else
            Unawaited.Do(OpenLanguagePacks);
    };

    private async Task OpenLanguagePacks()
    {
        ui.SetIndexVisible(false);
        SetLoadingVisible(true);
        await languagePacks.Display();
        SetLoadingVisible(false);
    }
}
