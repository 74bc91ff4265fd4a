/*
 * Switches between the index and the loading screen, and reports its buttons through one event
 * with a key. The two screens are set independently: showing one does not hide the other.
 */
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Addons;

/// <summary>What can be added to the game.</summary>
public sealed class AddonsUI : Component
{
    private readonly Dictionary<Buttons, Button> buttonDict = [];

    public Button languagePackButton = null!;
    public Button returnButton = null!;
    public SceneObject indexUI = null!;
    public SceneObject loadingScreen = null!;

    public event Action<Buttons>? OnButtonClick;

    public enum Buttons
    {
        LanguagePack = 0,
        Return = 1,
    }

    public void SetIndexVisible(bool visible) => indexUI.Active = visible;
    public void SetLoadingVisible(bool visible) => loadingScreen.Active = visible;

    protected override void OnCreate()
    {
        buttonDict[Buttons.LanguagePack] = languagePackButton;
        buttonDict[Buttons.Return] = returnButton;
        // Each turn of the loop has its own key, so each handler reports the button it was made
        // for.
        foreach (var (key, button) in buttonDict)
            button.OnClick += () => OnButtonClick?.Invoke(key);
    }
}
