/*
 * Shows a talk's name on a button and reports clicks with itself, so the page can look up the
 * index.
 */
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Archives;

public sealed class ArchiveTalkItem : Component
{
    public Button button = null!;
    public Label nameText = null!;

    public event Action<ArchiveTalkItem>? OnClick;

    public void UpdateName(string name) => nameText.Text = name;

    protected override void OnCreate() => button.OnClick += () => OnClick?.Invoke(this);
}
