/*
 * Toggle over the option that enables health bars; it shares its unlock condition with the other
 * health bar widgets.
 */
namespace Lumo.Logic.Options.Widgets;

[AutoOptionWidgetDefinition(LogicOptionWidgetNames.hpBarsEnabled)]
public class HPBarsEnabledOptionToggle(string nsp, string name) : SavedOptionToggle(nsp, name)
{
    protected override NamespaceID Item => LogicOptionItemID.hpBarEnabled;

    public override bool ShouldEnable(IOptionContext context) => LogicOptionWidgets.AreHPBarsUnlocked();
}
