/*
 * Toggle that binds SavedOptionToggle to the skip talks option, enabled in every context.
 */
namespace Lumo.Logic.Options.Widgets;

[AutoOptionWidgetDefinition(LogicOptionWidgetNames.skipTalks)]
public class SkipTalksOptionToggle(string nsp, string name) : SavedOptionToggle(nsp, name)
{
    protected override NamespaceID Item => LogicOptionItemID.skipTalks;
}
