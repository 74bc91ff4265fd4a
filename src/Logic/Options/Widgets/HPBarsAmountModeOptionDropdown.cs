/*
 * Dropdown over the health bar amount mode, enabled under the condition shared by the health bar
 * widgets.
 */
namespace Lumo.Logic.Options.Widgets;

[AutoOptionWidgetDefinition(LogicOptionWidgetNames.hpBarsAmountMode)]
public class HPBarsAmountModeOptionDropdown(string nsp, string name) : SavedOptionDropdown(nsp, name)
{
    protected override NamespaceID Item => LogicOptionItemID.hpBarAmountMode;
    protected override string Context => LogicStrings.CONTEXT_HP_BARS_AMOUNT_MODE;
    /// <summary>
    /// The position is the stored value, so "全部" is saved as 2; a new text belongs at the end.
    /// </summary>
    protected override string[] Texts { get; } = ["隐藏", "当前血量", "全部"];

    public override bool ShouldEnable(IOptionContext context) => LogicOptionWidgets.AreHPBarsUnlocked();
}
