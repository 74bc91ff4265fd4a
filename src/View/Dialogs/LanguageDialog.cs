using Lumo.Platform.Widgets;

namespace Lumo.View.Dialogs;

/// <summary>Asks for the language.</summary>
public sealed class LanguageDialog : Dialog
{
    public Dropdown? dropdown;
    public Button? confirmButton;

    /// <summary>Told the number of the chosen language.</summary>
    public event Action<int>? OnConfirm;

    public void SetLanguages(string[] languages) => dropdown!.Options = [.. languages];

    protected override void OnCreate() => confirmButton!.OnClick += () => OnConfirm?.Invoke(dropdown!.Value);
}
