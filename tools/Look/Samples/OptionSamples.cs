using Lumo.Logic.Options;
using Lumo.View.Dialogs.Options;

namespace Lumo.Look.Samples;

internal static class OptionSamples
{
    public static void Fill(OptionsDialog dialog)
    {
        var main = dialog.Main;
        main.OnButtonClick += type => dialog.SetPage(type == OptionsDialogMainPage.ButtonType.MoreOptions ? OptionsDialog.Page.More : OptionsDialog.Page.Main);
        dialog.MoreOptions.OnBackClick += () => dialog.SetPage(OptionsDialog.Page.Main);
        main.SetSliderText(OptionsDialogMainPage.SliderType.Music, "音乐音量：70%");
        main.SetSliderValue(OptionsDialogMainPage.SliderType.Music, 0.7f);
        main.SetSliderText(OptionsDialogMainPage.SliderType.Sound, "音效音量：40%");
        main.SetSliderValue(OptionsDialogMainPage.SliderType.Sound, 0.4f);
        main.SetSliderText(OptionsDialogMainPage.SliderType.FastForward, "加速倍率：200%");
        main.SetSliderRange(OptionsDialogMainPage.SliderType.FastForward, 0, 38, true);
        main.SetSliderValue(OptionsDialogMainPage.SliderType.FastForward, 18);
        main.SetToggleText(OptionsDialogMainPage.ToggleType.SwapTrigger, "交换触发");
        main.SetToggleText(OptionsDialogMainPage.ToggleType.PauseOnFocusLost, "后台暂停");
        main.SetToggleOn(OptionsDialogMainPage.ToggleType.PauseOnFocusLost, true);
        main.SetButtonText(OptionsDialogMainPage.TextButtonType.Difficulty, "难度：普通");
        main.SetButtonText(OptionsDialogMainPage.TextButtonType.MoreOptions, "更多选项");
        main.SetButtonText(OptionsDialogMainPage.TextButtonType.LeaveLevel, "返回地图");
        main.SetButtonText(OptionsDialogMainPage.TextButtonType.Back, "返回");
        main.SetButtonActive(OptionsDialogMainPage.ButtonType.Restart, false);
        dialog.MoreOptions.UpdateOptions(new([
            new("画面", [
                new(OptionWidgetType.Dropdown, "分辨率", 1, false, 0, 0, "", "", new("lumo", "resolution"), ["1280x720", "1920x1080"]),
                new(OptionWidgetType.Toggle, "全屏", true, false, 0, 0, "", "", new("lumo", "fullscreen"), null),
                new(OptionWidgetType.Slider, "粒子数量：80%", 0.8f, false, 0, 1, "", "", new("lumo", "particle_amount"), null),
            ]),
            new("其他", [
                new(OptionWidgetType.Button, "键位", null, false, 0, 0, "", "", new("lumo", "keybinding"), null),
                new(OptionWidgetType.Toggle, "跳过对话", false, false, 0, 0, "", "", new("lumo", "skip_talks"), null),
            ]),
        ]));
    }
}
