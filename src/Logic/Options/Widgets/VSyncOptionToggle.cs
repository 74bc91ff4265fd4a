/*
 * Toggle over the vertical sync option, saved at once by its base class and enabled only when not
 * on mobile.
 */
namespace Lumo.Logic.Options.Widgets;

[AutoOptionWidgetDefinition(LogicOptionWidgetNames.vSync)]
public class VSyncOptionToggle(string nsp, string name) : SavedOptionToggle(nsp, name)
{
    protected override NamespaceID Item => LogicOptionItemID.vSync;

    public override bool ShouldEnable(IOptionContext context) => !Global.Game.IsMobile();
}
