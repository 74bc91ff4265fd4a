/*
 * Shows a named tag with a toggle and reports changes along with itself.
 */
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Archives;

public sealed class ArchiveTagItem : Component
{
    public Toggle toggle = null!;
    public Label tagText = null!;

    public event Action<ArchiveTagItem, bool>? OnValueChanged;

    public void UpdateTag(string name, bool value)
    {
        tagText.Text = name;
        // Set silently so that a refresh does not come back as a change made by the player.
        toggle.SetSilently(value);
    }

    protected override void OnCreate() => toggle.OnValueChanged += isOn => OnValueChanged?.Invoke(this, isOn);
}
