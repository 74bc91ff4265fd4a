using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Credits;

/// <summary>Those who did one kind of work.</summary>
public sealed class CreditsCategory : Component
{
    public Label nameText = null!;
    public ElementList entries = null!;

    public void UpdateCategory(string name, string[] names)
    {
        nameText.Text = name;
        entries.updateList(names.Length, (i, entry) => entry.Get<CreditsEntry>()!.UpdateEntry(names[i]));
    }
}
