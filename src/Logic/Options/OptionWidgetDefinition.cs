/*
 * Common base of the button, toggle, dropdown and slider definitions, which fix GetItemType to
 * their kind.
 */
namespace Lumo.Logic.Options;

/// <summary>A control of the options dialog.</summary>
public abstract class OptionWidgetDefinition(string nsp, string name) : Definition(nsp, name)
{
    public sealed override string GetDefinitionType() => LogicDefinitionTypes.OPTION_WIDGET;
    /// <summary>
    /// Enabled in every context unless a subclass narrows it.
    /// </summary>
    public virtual bool ShouldEnable(IOptionContext context) => true;
    public abstract OptionWidgetType GetItemType();
}
