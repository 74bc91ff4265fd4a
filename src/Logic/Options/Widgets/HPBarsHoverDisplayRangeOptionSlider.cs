/*
 * Slider over the hover display range of the health bars, enabled under their shared unlock
 * condition.
 */
using System.Globalization;

namespace Lumo.Logic.Options.Widgets;

[AutoOptionWidgetDefinition(LogicOptionWidgetNames.hpBarsHoverDisplayRange)]
public class HPBarsHoverDisplayRangeOptionSlider(string nsp, string name) : SavedOptionSlider(nsp, name)
{
    protected override NamespaceID Item => LogicOptionItemID.hpBarHoverDisplayRange;

    public override bool ShouldEnable(IOptionContext context) => LogicOptionWidgets.AreHPBarsUnlocked();

    /// <summary>
    /// Rounds only the label, not the stored value. Midpoints go to the even number: 2.5 shows "2"
    /// and 3.5 shows "4".
    /// </summary>
    public override string GetLabelValue(IOptionContext context, float value) =>
        MathF.Round(value, MidpointRounding.ToEven).ToString("0", CultureInfo.InvariantCulture);
}
