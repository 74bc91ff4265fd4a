namespace Lumo.View.Dialogs.Options;

/// <summary>What players do with options that content defines, handed upwards unchanged.</summary>
public abstract class OptionWidgetEvents : Platform.Scenes.Component
{
    public event Action<OptionWidgets, bool>? OnToggleValueChanged;
    public event Action<OptionWidgets, float>? OnSliderValueChanged;
    public event Action<OptionWidgets, float>? OnSliderEnd;
    public event Action<OptionWidgets, int>? OnDropdownValueChanged;
    public event Action<TooltipHandler>? OnTooltipShow;
    public event Action<TooltipHandler>? OnTooltipHide;

    protected void TellToggle(OptionWidgets row, bool value) => OnToggleValueChanged?.Invoke(row, value);
    protected void TellSlider(OptionWidgets row, float value) => OnSliderValueChanged?.Invoke(row, value);
    protected void TellSliderEnd(OptionWidgets row, float value) => OnSliderEnd?.Invoke(row, value);
    protected void TellDropdown(OptionWidgets row, int value) => OnDropdownValueChanged?.Invoke(row, value);
    protected void ShowTooltip(TooltipHandler handler) => OnTooltipShow?.Invoke(handler);
    protected void HideTooltip(TooltipHandler handler) => OnTooltipHide?.Invoke(handler);
}
