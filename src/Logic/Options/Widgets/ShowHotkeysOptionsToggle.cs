/*
 * Toggle over the hotkey display option, saved at once by its base class and enabled only when not
 * on mobile.
 */
namespace Lumo.Logic.Options.Widgets;

[AutoOptionWidgetDefinition(LogicOptionWidgetNames.showHotkeys)]
public class ShowHotkeysOptionsToggle(string nsp, string name) : SavedOptionToggle(nsp, name)
{
    protected override NamespaceID Item => LogicOptionItemID.showHotkeys;

    public override bool ShouldEnable(IOptionContext context) => !Global.Game.IsMobile();
}
