/*
 * Dropdown over the FPS mode option, enabled in every context.
 */
namespace Lumo.Logic.Options.Widgets;

[AutoOptionWidgetDefinition(LogicOptionWidgetNames.showFps)]
public class ShowFPSOptionDropdown(string nsp, string name) : SavedOptionDropdown(nsp, name)
{
    protected override NamespaceID Item => LogicOptionItemID.fpsMode;
    protected override string Context => LogicStrings.CONTEXT_FPS_MODE;
    /// <summary>
    /// The position is the stored value, from 0 for "关闭" to 4 for "右下".
    /// </summary>
    protected override string[] Texts { get; } = ["关闭", "左上", "右上", "左下", "右下"];
}
