/*
 * Shows a name and a count in two labels, the count written with the invariant culture so that its
 * text does not depend on the system's settings.
 */
using System.Globalization;
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Mainmenu;

public sealed class StatEntryUI : Component
{
    public Label nameText = null!;
    public Label countText = null!;

    public void UpdateEntry(StatEntryViewData viewData) =>
        (nameText.Text, countText.Text) = (viewData.name, viewData.count.ToString(CultureInfo.InvariantCulture));
}
