using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Dialogs.Options;

/// <summary>The options that every player needs, always the same ones.</summary>
public sealed partial class OptionsDialogMainPage : Component
{
    public TextSlider? musicSlider;
    public TextSlider? soundSlider;
    public TextSlider? fastForwardSlider;
    public LabeledToggle? swapTriggerToggle;
    public LabeledToggle? pauseOnFocusLostToggle;
    public TextButton? diffcultyButton;
    public TextButton? restartButton;
    public TextButton? moreOptionsButton;
    public TextButton? leaveLevelButton;
    public TextButton? backButton;

    /// <summary>Groups of options; an empty one is hidden.</summary>
    public List<SceneObject> widgetAreas = [];

    private readonly Dictionary<SliderType, TextSlider> sliders = [];
    private readonly Dictionary<ToggleType, LabeledToggle> toggles = [];
    private readonly Dictionary<TextButtonType, TextButton> textButtons = [];
    private readonly Dictionary<ButtonType, Button> buttons = [];

    public event Action<SliderType, float>? OnSliderValueChanged;
    public event Action<SliderType, float>? OnSliderEnd;
    public event Action<ToggleType, bool>? OnToggleValueChanged;
    public event Action<ButtonType>? OnButtonClick;
    public event Action<TooltipHandler>? OnTooltipShow;
    public event Action<TooltipHandler>? OnTooltipHide;

    public enum SliderType
    {
        Music = 0,
        Sound = 1,
        FastForward = 2,
    }

    public enum ToggleType
    {
        SwapTrigger = 0,
        PauseOnFocusLost = 1,
    }

    public enum TextButtonType
    {
        Difficulty = 0,
        Restart = 1,
        MoreOptions = 2,
        LeaveLevel = 3,
        Back = 4,
    }

    public enum ButtonType
    {
        Difficulty = 0,
        Restart = 1,
        MoreOptions = 2,
        LeaveLevel = 3,
        Back = 4,
    }

    protected override void OnCreate()
    {
        Add(SliderType.Music, musicSlider);
        Add(SliderType.Sound, soundSlider);
        Add(SliderType.FastForward, fastForwardSlider);
        Add(ToggleType.SwapTrigger, swapTriggerToggle);
        Add(ToggleType.PauseOnFocusLost, pauseOnFocusLostToggle);
        Add(TextButtonType.Difficulty, ButtonType.Difficulty, diffcultyButton);
        Add(TextButtonType.Restart, ButtonType.Restart, restartButton);
        Add(TextButtonType.MoreOptions, ButtonType.MoreOptions, moreOptionsButton);
        Add(TextButtonType.LeaveLevel, ButtonType.LeaveLevel, leaveLevelButton);
        Add(TextButtonType.Back, ButtonType.Back, backButton);

        var handlers = new List<TooltipHandler>();
        Object.GetAllInChildren(handlers, true);
        foreach (var handler in handlers)
        {
            handler.OnPointerEnter += entered => OnTooltipShow?.Invoke(entered);
            handler.OnPointerExit += left => OnTooltipHide?.Invoke(left);
        }
    }

    private void Add(SliderType type, TextSlider? slider)
    {
        if (slider is null)
            return;
        sliders[type] = slider;
        slider.Slider.OnValueChanged += value => OnSliderValueChanged?.Invoke(type, value);
        slider.EndHandler?.OnEnd += _ => OnSliderEnd?.Invoke(type, slider.Slider.Value);
    }

    private void Add(ToggleType type, LabeledToggle? toggle)
    {
        if (toggle is null)
            return;
        toggles[type] = toggle;
        toggle.Toggle.OnValueChanged += value => OnToggleValueChanged?.Invoke(type, value);
    }

    private void Add(TextButtonType textType, ButtonType type, TextButton? button)
    {
        if (button is null)
            return;
        textButtons[textType] = button;
        buttons[type] = button.Button;
        button.Button.OnClick += () => OnButtonClick?.Invoke(type);
    }
}
