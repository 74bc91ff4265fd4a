using Lumo.Platform.Scenes;

namespace Lumo.View.Dialogs.Options;

/// <summary>An option that content defines. It holds one of each kind of control and shows the one that it needs.</summary>
public sealed class OptionWidgets : Component, IOptionsDialogElement
{
    public LabeledToggle? toggle;
    public TextSlider? slider;
    public LabeledDropdown? dropdown;
    public TextButton? button;

    private NamespaceID? optionID;

    public event Action<OptionWidgets, bool>? OnToggleValueChanged;
    public event Action<OptionWidgets, float>? OnSliderValueChanged;
    public event Action<OptionWidgets, float>? OnSliderEnd;
    public event Action<OptionWidgets, int>? OnDropdownValueChanged;
    public event Action<OptionWidgets>? OnButtonClicked;

    public LabeledToggle Toggle => toggle!;
    public TextSlider Slider => slider!;
    public LabeledDropdown Dropdown => dropdown!;
    public TextButton TextButton => button!;

    public NamespaceID? GetOptionID() => optionID;

    public void UpdateWidgets(OptionWidgetsViewData viewData)
    {
        optionID = viewData.namespaceID;
        switch (viewData.type)
        {
            case OptionWidgetType.Button:
                SetButtonText(viewData.label);
                break;
            case OptionWidgetType.Toggle:
                Toggle.Text.Text = viewData.label;
                if (viewData.value is bool isOn)
                    SetToggleValue(isOn);
                break;
            case OptionWidgetType.Dropdown:
                Dropdown.Text.Text = viewData.label;
                SetDropdownOptions(viewData.dropdownOptions ?? []);
                if (viewData.value is int index)
                    SetDropdownValue(index);
                break;
            case OptionWidgetType.Slider:
                SetSliderText(viewData.label);
                (Slider.Slider.WholeNumbers, Slider.Slider.Minimum, Slider.Slider.Maximum) =
                    (viewData.sliderWholeNumbers, viewData.sliderMinValue, viewData.sliderMaxValue);
                if (viewData.value is float amount)
                    Slider.Slider.SetSilently(amount);
                break;
            default:
                return;
        }
        Toggle.Object.Active = viewData.type == OptionWidgetType.Toggle;
        Slider.Object.Active = viewData.type == OptionWidgetType.Slider;
        Dropdown.Object.Active = viewData.type == OptionWidgetType.Dropdown;
        TextButton.Object.Active = viewData.type == OptionWidgetType.Button;
    }

    public void SetToggleValue(bool value) => Toggle.Toggle.SetSilently(value);
    public void SetSliderText(string text) => Slider.Text.Text = text;
    public void SetButtonText(string text) => TextButton.Text.Text = text;
    public void SetDropdownOptions(List<string> options) => Dropdown.Dropdown.Options = [.. options];
    public void SetDropdownValue(int value) => Dropdown.Dropdown.SetSilently(value);

    protected override void OnCreate()
    {
        Toggle.Toggle.OnValueChanged += value => OnToggleValueChanged?.Invoke(this, value);
        Slider.Slider.OnValueChanged += value => OnSliderValueChanged?.Invoke(this, value);
        Slider.EndHandler?.OnEnd += _ => OnSliderEnd?.Invoke(this, Slider.Slider.Value);
        Dropdown.Dropdown.OnValueChanged += value => OnDropdownValueChanged?.Invoke(this, value);
        TextButton.Button.OnClick += () => OnButtonClicked?.Invoke(this);
    }
}
