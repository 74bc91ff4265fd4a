/*
 * Button that opens the keybinding panel, enabled only when the game is not on mobile.
 */
namespace Lumo.Logic.Options.Widgets;

[AutoOptionWidgetDefinition(LogicOptionWidgetNames.keybinding)]
public class KeybindingOptionButton(string nsp, string name) : OptionButtonDefinition(nsp, name)
{
    public override bool ShouldEnable(IOptionContext context) => !Global.Game.IsMobile();
    public override void OnClick() => Global.Scene.OpenKeybindingPanel();
}
