/*
 * Button that opens the credits panel; it is not enabled when the options belong to a level.
 */
namespace Lumo.Logic.Options.Widgets;

[AutoOptionWidgetDefinition(LogicOptionWidgetNames.credits)]
public class CreditsOptionButton(string nsp, string name) : OptionButtonDefinition(nsp, name)
{
    public override bool ShouldEnable(IOptionContext context) => context is not IOptionContextLevel;
    public override void OnClick() => Global.Scene.OpenCreditsPanel();
}
