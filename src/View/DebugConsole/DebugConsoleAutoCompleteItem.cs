using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.DebugConsole;

/// <summary>Something that one could write.</summary>
public sealed class DebugConsoleAutoCompleteItem : Component
{
    public Toggle toggle = null!;
    public Label text = null!;

    public event Action<DebugConsoleAutoCompleteItem, bool>? OnValueChanged;

    public void UpdateItem(string value, bool isOn)
    {
        (text.Text, Object.Name) = (value, value);
        toggle.SetSilently(isOn);
    }

    protected override void OnCreate() => toggle.OnValueChanged += isOn => OnValueChanged?.Invoke(this, isOn);
}
