/*
 * Toggle over the sponsor names option, set and saved at once by SavedOptionToggle.
 */
namespace Lumo.Logic.Options.Widgets;

[AutoOptionWidgetDefinition(LogicOptionWidgetNames.showSponsorNames)]
public class ShowSponsorsOptionToggle(string nsp, string name) : SavedOptionToggle(nsp, name)
{
    protected override NamespaceID Item => LogicOptionItemID.showSponsorNames;
}
