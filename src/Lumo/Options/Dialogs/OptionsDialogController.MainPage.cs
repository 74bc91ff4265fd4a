using Lumo.View.Dialogs.Options;
using static Lumo.View.Dialogs.Options.OptionsDialogMainPage;

namespace Lumo.Options.Dialogs;

public sealed partial class OptionsDialogController
{
    public const string MUSIC_VOLUME = "音乐音量：{0}";
    public const string SOUND_VOLUME = "音效音量：{0}";
    public const string FAST_FORWARD = "加速倍率：{0}";
    public const string SWAP_TRIGGER = "交换触发";
    public const string PAUSE_ON_FOCUS_LOST = "后台暂停";
    public const string DIFFICULTY = "难度：{0}";
    public const string MORE_OPTIONS = "更多选项";
    public const string CONFIRM_BACK = "确认要返回吗？\n你的进度会被保存。";

    public const string LEAVE_UNSAVED = "保存进度失败：{0}\n要不保存就离开吗？";

    private const float FASTFORWARD_STEP = 0.05f;
    private const float FASTFORWARD_MULTIPLIER_START = 1.1f;
    private const float FASTFORWARD_MULTIPLIER_END = 3;

    private OptionsDialogMainPage Page => ui!.Main;

    public static float FastForwardMultiplierToValue(float multiplier) =>
        MathF.Round((multiplier - FASTFORWARD_MULTIPLIER_START) / FASTFORWARD_STEP, MidpointRounding.ToEven);
    public static float ValueToFastForwardMultiplier(float value) => value * FASTFORWARD_STEP + FASTFORWARD_MULTIPLIER_START;

    private void ListenToMainPage()
    {
        Page.OnToggleValueChanged += OnToggleValueChanged;
        Page.OnSliderValueChanged += OnSliderValueChanged;
        Page.OnSliderEnd += OnSliderEnd;
        Page.OnButtonClick += OnButtonClick;
        Page.OnTooltipShow += OnTooltipShow;
        Page.OnTooltipHide += OnTooltipHide;
    }

    private void UpdateMainPageWidgets()
    {
        Page.SetSliderRange(SliderType.FastForward, 0, FastForwardMultiplierToValue(FASTFORWARD_MULTIPLIER_END), true);
        UpdateSlider(SliderType.Music);
        UpdateSlider(SliderType.Sound);
        UpdateSlider(SliderType.FastForward);
        Page.SetToggleText(ToggleType.SwapTrigger, Translate(SWAP_TRIGGER));
        Page.SetToggleText(ToggleType.PauseOnFocusLost, Translate(PAUSE_ON_FOCUS_LOST));
        UpdateToggles();

        Page.SetButtonText(TextButtonType.MoreOptions, Translate(MORE_OPTIONS));
        UpdateDifficulty();
        Page.SetButtonText(TextButtonType.Restart, Translate(LogicStrings.RESTART));
        var hasMap = Main.SaveManager.IsLevelCleared(VanillaStageID.prologue);
        Page.SetButtonText(TextButtonType.LeaveLevel, Translate(hasMap ? LogicStrings.BACK_TO_MAP : LogicStrings.BACK_TO_MAINMENU));
        Page.SetButtonText(TextButtonType.Back, Translate(LogicStrings.BACK));

        // Between two rounds as well.
        var isStarted = Level is { } level && (level.IsGameStarted() || level.GetCurrentFlag() > 0);
        var isInLevel = context is IOptionContextLevel;
        if (isInLevel)
            Page.SetButtonActive(ButtonType.Difficulty, !isStarted);
        Page.SetButtonActive(ButtonType.Restart, isInLevel && isStarted);
        Page.SetButtonActive(ButtonType.LeaveLevel, isInLevel);
        Page.SetToggleActive(ToggleType.SwapTrigger, Main.SaveManager.IsTriggerUnlocked());
    }

    private void UpdateSlider(SliderType type)
    {
        var (value, text, share) = type switch
        {
            SliderType.Music => (Main.OptionsManager.GetMusicVolume(), MUSIC_VOLUME, Main.OptionsManager.GetMusicVolume()),
            SliderType.Sound => (Main.OptionsManager.GetSoundVolume(), SOUND_VOLUME, Main.OptionsManager.GetSoundVolume()),
            _ => (FastForwardMultiplierToValue(Main.OptionsManager.GetFastForwardMultiplier()), FAST_FORWARD, Main.OptionsManager.GetFastForwardMultiplier()),
        };
        Page.SetSliderValue(type, value);
        Page.SetSliderText(type, Translate(text, LogicMain.GetFloatPercentageText(share)));
    }

    private void UpdateToggles()
    {
        Page.SetToggleOn(ToggleType.SwapTrigger, Main.OptionsManager.IsTriggerSwapped());
        Page.SetToggleOn(ToggleType.PauseOnFocusLost, Main.OptionsManager.GetPauseOnFocusLost());
    }

    private void UpdateDifficulty() =>
        Page.SetButtonText(TextButtonType.Difficulty, Translate(DIFFICULTY, Main.Game.GetDifficultyName(Main.OptionsManager.GetDifficulty())));

    private void OnToggleValueChanged(ToggleType type, bool value)
    {
        if (type == ToggleType.PauseOnFocusLost)
            Main.OptionsManager.SetPauseOnFocusLost(value);
        else if (type == ToggleType.SwapTrigger)
            Main.OptionsManager.SetSwapTrigger(value);
        else
            return;
        UpdateToggles();
        SaveOptions();
    }

    private void OnSliderValueChanged(SliderType type, float value)
    {
        switch (type)
        {
            case SliderType.Music:
                Main.OptionsManager.SetMusicVolume(value);
                break;
            case SliderType.Sound:
                Main.OptionsManager.SetSoundVolume(value);
                break;
            case SliderType.FastForward:
                Main.OptionsManager.SetFastForwardMultiplier(ValueToFastForwardMultiplier(value));
                break;
        }
        UpdateSlider(type);
    }

    private static void OnSliderEnd(SliderType type, float value)
    {
        if (type == SliderType.Sound)
            Main.SoundManager.Play2D(LogicSoundID.click);
        SaveOptions();
    }

    private void OnButtonClick(ButtonType type) => Unawaited.Do(async () =>
    {
        switch (type)
        {
            case ButtonType.Difficulty:
                Main.OptionsManager.CycleDifficulty();
                UpdateDifficulty();
                SaveOptions();
                Level?.UpdateDifficulty();
                break;
            case ButtonType.Restart:
                Level?.Dialogs.ShowRestartConfirmDialog();
                break;
            case ButtonType.MoreOptions:
                ui!.SetPage(OptionsDialog.Page.More);
                break;
            case ButtonType.LeaveLevel:
                await LeaveLevel();
                break;
            case ButtonType.Back:
                Close();
                break;
        }
    });

    private static async Task LeaveLevel()
    {
        if (Level is not { } level)
            return;
        if ((level.IsGameStarted() || level.GetCurrentFlag() >= 1)
            && !await Main.Scene.ShowDialogSelectAsync(Translate(LogicStrings.BACK), Translate(CONFIRM_BACK)))
            return;
        if (Main.LevelManager.TrySaveLevel() is { } problem
            && !await Main.Scene.ShowDialogSelectAsync(Translate(LogicStrings.ERROR), Translate(LEAVE_UNSAVED, problem)))
            return;
        await level.ExitLevel();
    }
}
