namespace Lumo.Logic.Options;

/// <summary>The controls of the options dialog.</summary>
public enum OptionWidgetType
{
    Button = 0,
    Toggle = 1,
    Dropdown = 2,
    Slider = 3,
}
