using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Credits;

public sealed class CreditsEntry : Component
{
    public Label nameText = null!;

    public void UpdateEntry(string name) => nameText.Text = name;
}
