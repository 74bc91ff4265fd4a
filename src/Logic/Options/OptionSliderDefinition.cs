/*
 * Base for widgets that edit a float by dragging, with separate callbacks for moving and letting
 * go, so that a subclass can leave saving to the end.
 */
namespace Lumo.Logic.Options;

public abstract class OptionSliderDefinition(string nsp, string name) : OptionWidgetDefinition(nsp, name)
{
    public override OptionWidgetType GetItemType() => OptionWidgetType.Slider;
    public abstract float GetValue(IOptionContext context);
    /// <summary>
    /// Takes the value as an argument, so the text can follow the drag.
    /// </summary>
    public abstract string GetLabelValue(IOptionContext context, float value);
    /// <summary>While the slider moves.</summary>
    public abstract void OnValueChanged(IOptionContext context, float value);
    /// <summary>When the player lets go.</summary>
    public abstract void OnEndEdit(IOptionContext context, float value);
}
