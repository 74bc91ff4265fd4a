/*
 * Toggle over the height indicator option; the base class reads, sets and saves it.
 */
namespace Lumo.Logic.Options.Widgets;

[AutoOptionWidgetDefinition(LogicOptionWidgetNames.heightIndicator)]
public class HeightIndicatorOptionToggle(string nsp, string name) : SavedOptionToggle(nsp, name)
{
    protected override NamespaceID Item => LogicOptionItemID.heightIndicator;
}
