/*
 * Base for widgets that run an action on a click instead of editing a value.
 */
namespace Lumo.Logic.Options;

public abstract class OptionButtonDefinition(string nsp, string name) : OptionWidgetDefinition(nsp, name)
{
    public override OptionWidgetType GetItemType() => OptionWidgetType.Button;
    public virtual string GetLabelValue(IOptionContext context) => string.Empty;
    /// <summary>
    /// Gets no option context, unlike the change handlers of the other widget kinds.
    /// </summary>
    public abstract void OnClick();
}
