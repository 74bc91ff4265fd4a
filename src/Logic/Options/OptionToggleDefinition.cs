/*
 * Base for on/off widgets: GetValue supplies the state to show, and OnValueChanged receives the
 * new one.
 */
namespace Lumo.Logic.Options;

public abstract class OptionToggleDefinition(string nsp, string name) : OptionWidgetDefinition(nsp, name)
{
    public override OptionWidgetType GetItemType() => OptionWidgetType.Toggle;
    public abstract bool GetValue(IOptionContext context);
    public abstract void OnValueChanged(IOptionContext context, bool value);
}
