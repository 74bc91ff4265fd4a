/*
 * Base for widgets that pick one entry from a list, exchanged by position rather than by value.
 */
namespace Lumo.Logic.Options;

public abstract class OptionDropdownDefinition(string nsp, string name) : OptionWidgetDefinition(nsp, name)
{
    public override OptionWidgetType GetItemType() => OptionWidgetType.Dropdown;
    /// <summary>Adds the texts of the choices.</summary>
    public abstract void FillItems(IOptionContext context, List<string> items);
    /// <summary>
    /// Index into the items in the order FillItems adds them; OnValueChanged receives the same kind
    /// of index.
    /// </summary>
    public abstract int GetValue(IOptionContext context);
    public abstract void OnValueChanged(IOptionContext context, int index);
}
