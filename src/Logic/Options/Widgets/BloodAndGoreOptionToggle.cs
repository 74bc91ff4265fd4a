/*
 * Toggle whose change is cached in the context and marked as needing a reload, instead of being
 * written to Global.Options here.
 */
namespace Lumo.Logic.Options.Widgets;

[AutoOptionWidgetDefinition(LogicOptionWidgetNames.bloodAndGore)]
public class BloodAndGoreOptionToggle(string nsp, string name) : OptionToggleDefinition(nsp, name)
{
    /// <summary>
    /// Not enabled when the options belong to a level.
    /// </summary>
    public override bool ShouldEnable(IOptionContext context) => context is not IOptionContextLevel;

    /// <summary>
    /// A cached choice wins over the stored one, so the toggle shows the latest pick.
    /// </summary>
    public override bool GetValue(IOptionContext context) =>
        context.TryGetCachedOptionBool(LogicOptionItemID.bloodAndGore, out var value) ? value : Global.Options.HasBloodAndGore();

    public override void OnValueChanged(IOptionContext context, bool value)
    {
        context.CacheOptionBool(LogicOptionItemID.bloodAndGore, value);
        context.SetNeedReload();
    }
}
