/*
 * Toggle over the fullscreen option, saved at once by its base class and enabled only when not on
 * mobile.
 */
namespace Lumo.Logic.Options.Widgets;

[AutoOptionWidgetDefinition(LogicOptionWidgetNames.fullscreen)]
public class FullscreenOptionToggle(string nsp, string name) : SavedOptionToggle(nsp, name)
{
    protected override NamespaceID Item => LogicOptionItemID.fullscreen;

    public override bool ShouldEnable(IOptionContext context) => !Global.Game.IsMobile();
}
