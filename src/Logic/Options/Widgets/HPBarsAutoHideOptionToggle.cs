/*
 * Toggle over the auto-hide option of the health bars, enabled once they are unlocked or debug
 * features can be used.
 */
namespace Lumo.Logic.Options.Widgets;

[AutoOptionWidgetDefinition(LogicOptionWidgetNames.hpBarsAutoHide)]
public class HPBarsAutoHideOptionToggle(string nsp, string name) : SavedOptionToggle(nsp, name)
{
    protected override NamespaceID Item => LogicOptionItemID.hpBarAutoHide;

    public override bool ShouldEnable(IOptionContext context) => LogicOptionWidgets.AreHPBarsUnlocked();
}
