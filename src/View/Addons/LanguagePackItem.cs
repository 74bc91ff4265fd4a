/*
 * Shows one language pack as a row with a toggle, and reports a change of the toggle together with
 * itself, so that the owner of the list can look up its place.
 */
using Lumo.Platform.Graphics;
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Addons;

public record struct LanguagePackViewData(string name, string description, Sprite? icon);

public sealed class LanguagePackItem : Component
{
    public Toggle toggle = null!;
    public Label nameText = null!;
    public Label descriptionText = null!;
    public Image icon = null!;

    /// <summary>For packs that bring no picture.</summary>
    public Sprite? plainIcon;

    public event Action<LanguagePackItem, bool>? OnToggled;

    public void UpdateItem(LanguagePackViewData viewData)
    {
        (nameText.Text, descriptionText.Text) = (viewData.name, viewData.description);
        icon.Sprite = viewData.icon ?? plainIcon;
    }

    /// <summary>
    /// Set by code and not by the player, hence the silent setter and not IsOn.
    /// </summary>
    public void SetToggled(bool value) => toggle.SetSilently(value);

    protected override void OnCreate() => toggle.OnValueChanged += isOn => OnToggled?.Invoke(this, isOn);
}
