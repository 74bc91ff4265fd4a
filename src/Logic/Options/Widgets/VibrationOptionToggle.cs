/*
 * Toggle over the vibration option, enabled only on mobile, the reverse of the fullscreen and
 * hotkey toggles.
 */
namespace Lumo.Logic.Options.Widgets;

[AutoOptionWidgetDefinition(LogicOptionWidgetNames.vibration)]
public class VibrationOptionToggle(string nsp, string name) : SavedOptionToggle(nsp, name)
{
    protected override NamespaceID Item => LogicOptionItemID.vibration;

    public override bool ShouldEnable(IOptionContext context) => Global.Game.IsMobile();
}
