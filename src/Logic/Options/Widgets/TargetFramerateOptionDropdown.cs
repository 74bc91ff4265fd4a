/*
 * Dropdown over a fixed set of frame rates; the rate itself is set and saved, not its position, so
 * rows can be added or moved freely.
 */
using System.Globalization;

namespace Lumo.Logic.Options.Widgets;

[AutoOptionWidgetDefinition(LogicOptionWidgetNames.targetFramerate)]
public class TargetFramerateOptionDropdown(string nsp, string name) : OptionDropdownDefinition(nsp, name)
{
    private const int DEFAULT = -1;
    /// <summary>
    /// Keep DEFAULT first, because GetValue falls back to row 0.
    /// </summary>
    private static readonly int[] framerates = [DEFAULT, 30, 60, 90, 120, 144];

    public override void FillItems(IOptionContext context, List<string> items) => items.AddRange(framerates.Select(GetText));

    /// <summary>
    /// A rate that is not listed, such as 75, gives -1 and so shows as the default.
    /// </summary>
    public override int GetValue(IOptionContext context) => Math.Max(0, Array.IndexOf(framerates, Global.Options.GetTargetFramerate()));

    public override void OnValueChanged(IOptionContext context, int index)
    {
        Global.Options.SetTargetFramerate(framerates[index]);
        Global.Options.SaveOptions();
    }

    /// <summary>
    /// Only the default has a translated text; the numbers read the same in every language.
    /// </summary>
    private static string GetText(int framerate) => framerate == DEFAULT
        ? Global.Localization.GetTextParticular("默认", LogicStrings.CONTEXT_TARGET_FRAMERATE)
        : framerate.ToString(CultureInfo.InvariantCulture);
}
