using Lumo.Platform.Scenes;

namespace Lumo.View.Dialogs.Options;

// What the page shows. Nothing here raises events, and types without a widget are left out.
public sealed partial class OptionsDialogMainPage
{
    public void SetSliderValue(SliderType type, float value) => sliders.GetValueOrDefault(type)?.Slider.SetSilently(value);

    public void SetSliderRange(SliderType type, float min, float max, bool integer)
    {
        if (sliders.GetValueOrDefault(type)?.Slider is { } slider)
            (slider.WholeNumbers, slider.Minimum, slider.Maximum) = (integer, min, max);
    }

    public void SetSliderText(SliderType type, string text) => sliders.GetValueOrDefault(type)?.Text.Text = text;
    public void SetSliderActive(SliderType type, bool value) => SetActive(sliders.GetValueOrDefault(type), value);

    public void SetToggleOn(ToggleType type, bool value) => toggles.GetValueOrDefault(type)?.Toggle.SetSilently(value);
    public void SetToggleText(ToggleType type, string text) => toggles.GetValueOrDefault(type)?.Text.Text = text;
    public void SetToggleActive(ToggleType type, bool value) => SetActive(toggles.GetValueOrDefault(type), value);

    public void SetButtonText(TextButtonType type, string text) => textButtons.GetValueOrDefault(type)?.Text.Text = text;
    public void SetButtonActive(ButtonType type, bool value) => SetActive(buttons.GetValueOrDefault(type), value);

    /// <summary>Hides the groups that have nothing to show.</summary>
    public void UpdateWidgetAreas()
    {
        foreach (var area in widgetAreas)
            area.Active = HasElement(area);
    }

    private void SetActive(Component? widget, bool value)
    {
        widget?.Object.Active = value;
        UpdateWidgetAreas();
    }

    private static bool HasElement(SceneObject area)
    {
        foreach (var child in area.Children)
        {
            if (child.Active && (child.Get<IOptionsDialogElement>() is not null || HasElement(child)))
                return true;
        }
        return false;
    }
}
