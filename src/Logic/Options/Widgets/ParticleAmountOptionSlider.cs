/*
 * Slider over the particle amount option, saved on release by its base class and labelled by the
 * shared percentage formatter.
 */
namespace Lumo.Logic.Options.Widgets;

[AutoOptionWidgetDefinition(LogicOptionWidgetNames.particleAmount)]
public class ParticleAmountOptionSlider(string nsp, string name) : SavedOptionSlider(nsp, name)
{
    protected override NamespaceID Item => LogicOptionItemID.particleAmount;

    public override string GetLabelValue(IOptionContext context, float value) => LogicMain.GetFloatPercentageText(value);
}
