/*
 * Toggle over the blueprint warnings option, set and saved at once by SavedOptionToggle.
 */
namespace Lumo.Logic.Options.Widgets;

[AutoOptionWidgetDefinition(LogicOptionWidgetNames.blueprintWarnings)]
public class BlueprintWarningsOptionToggle(string nsp, string name) : SavedOptionToggle(nsp, name)
{
    protected override NamespaceID Item => LogicOptionItemID.blueprintWarnings;
}
