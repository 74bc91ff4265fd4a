/*
 * Dropdown over the available languages; a choice is cached in the context with a request for a
 * reload, not applied here.
 */
namespace Lumo.Logic.Options.Widgets;

[AutoOptionWidgetDefinition(LogicOptionWidgetNames.language)]
public class LanguageOptionDropdown(string nsp, string name) : OptionDropdownDefinition(nsp, name)
{
    public override bool ShouldEnable(IOptionContext context) => context is not IOptionContextLevel;

    /// <summary>
    /// The items follow the order of GetAllLanguageCodes, which the other two methods index as
    /// well, so that order must stay the same between calls.
    /// </summary>
    public override void FillItems(IOptionContext context, List<string> items) =>
        items.AddRange(Global.Localization.GetAllLanguageCodes().Select(Global.Localization.GetLanguageName));

    public override int GetValue(IOptionContext context)
    {
        var language = context.TryGetCachedOptionString(LogicOptionItemID.language, out var cached)
            ? cached
            : Global.Localization.GetCurrentLanguage();
        // A language not in the list gives -1, which becomes 0, the first entry.
        return Math.Max(0, Array.IndexOf(Global.Localization.GetAllLanguageCodes(), language));
    }

    public override void OnValueChanged(IOptionContext context, int index)
    {
        context.CacheOptionString(LogicOptionItemID.language, Global.Localization.GetAllLanguageCodes()[index]);
        context.SetNeedReload();
    }
}
