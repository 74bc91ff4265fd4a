/*
 * Slider over the shake amount option, saved on release by its base class and labelled by the
 * shared percentage formatter.
 */
namespace Lumo.Logic.Options.Widgets;

[AutoOptionWidgetDefinition(LogicOptionWidgetNames.screenShake)]
public class ScreenShakeOptionSlider(string nsp, string name) : SavedOptionSlider(nsp, name)
{
    protected override NamespaceID Item => LogicOptionItemID.shakeAmount;

    public override string GetLabelValue(IOptionContext context, float value) => LogicMain.GetFloatPercentageText(value);
}
