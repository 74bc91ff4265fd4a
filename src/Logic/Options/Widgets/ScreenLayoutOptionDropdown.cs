/*
 * Dropdown over the screen layout; a change is cached in the context with a request for a reload.
 */
namespace Lumo.Logic.Options.Widgets;

[AutoOptionWidgetDefinition(LogicOptionWidgetNames.screenLayout)]
public class ScreenLayoutOptionDropdown(string nsp, string name) : OptionDropdownDefinition(nsp, name)
{
    /// <summary>
    /// Pairs each value with its text, so rows can be reordered without changing what stored values
    /// mean. Dropdown indexes are row numbers of this table.
    /// </summary>
    private static readonly (int Value, string Text)[] layouts =
    [
        (ScreenLayouts.AUTO, "自动"),
        (ScreenLayouts.DESKTOP, "桌面"),
        (ScreenLayouts.MOBILE, "移动"),
    ];

    public override bool ShouldEnable(IOptionContext context) => context is not IOptionContextLevel;

    public override void FillItems(IOptionContext context, List<string> items) =>
        items.AddRange(layouts.Select(layout => Global.Localization.GetTextParticular(layout.Text, LogicStrings.CONTEXT_SCREEN_LAYOUT)));

    public override int GetValue(IOptionContext context)
    {
        // A choice still cached in the context goes before the stored layout.
        var value = context.TryGetCachedOptionInt(LogicOptionItemID.screenLayout, out var cached) ? cached : Global.Options.GetScreenLayout();
        // A value without a row gives -1, which becomes 0 and so shows the first row, AUTO.
        return Math.Max(0, Array.FindIndex(layouts, layout => layout.Value == value));
    }

    public override void OnValueChanged(IOptionContext context, int index)
    {
        context.CacheOptionInt(LogicOptionItemID.screenLayout, layouts[index].Value);
        context.SetNeedReload();
    }
}
