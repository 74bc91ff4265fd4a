/*
 * Copies a name and a number that is already text into two labels, with no formatting of its own.
 */
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Mainmenu;

public sealed class StatDirectEntryUI : Component
{
    public Label nameText = null!;
    public Label numberText = null!;

    public void UpdateEntry(StatDirectEntryViewData viewData) => (nameText.Text, numberText.Text) = (viewData.name, viewData.number);
}
