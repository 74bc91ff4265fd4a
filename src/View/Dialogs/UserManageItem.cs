using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Dialogs;

/// <summary>A player's name in a list.</summary>
public sealed class UserManageItem : Component
{
    public Label? nameText;
    public Toggle? toggle;

    public event Action<UserManageItem, bool>? OnValueChanged;

    public void SetName(string name) => nameText!.Text = name;
    public void SetColor(Color color) => nameText!.Color = color;
    public void SetIsOn(bool value) => toggle!.SetSilently(value);

    protected override void OnCreate() => toggle!.OnValueChanged += value => OnValueChanged?.Invoke(this, value);
}
