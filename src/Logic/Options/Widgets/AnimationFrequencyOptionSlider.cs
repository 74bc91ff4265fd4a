/*
 * Slider over the animation frequency option; SavedOptionSlider sets and saves the value, and the
 * label comes from the shared percentage formatter.
 */
namespace Lumo.Logic.Options.Widgets;

[AutoOptionWidgetDefinition(LogicOptionWidgetNames.animationFrequency)]
public class AnimationFrequencyOptionSlider(string nsp, string name) : SavedOptionSlider(nsp, name)
{
    protected override NamespaceID Item => LogicOptionItemID.animationFrequency;

    public override string GetLabelValue(IOptionContext context, float value) => LogicMain.GetFloatPercentageText(value);
}
