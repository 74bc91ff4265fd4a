using Lumo.Platform.Input;

namespace Lumo.Levels;

// The keys beside the tools.
public sealed partial class LevelController
{
    public void UpdateHotkeyTexts()
    {
        var preset = GetUIPreset();
        preset.SetPickaxeHotkeyText(GetHotkeyName(HotKeys.pickaxe));
        preset.SetStarshardHotkeyText(GetHotkeyName(HotKeys.starshard));
        preset.SetTriggerHotkeyText(GetHotkeyName(HotKeys.trigger));
        preset.SetSpeedUpHotkeyText(GetHotkeyName(HotKeys.fastForward));
        BlueprintController.ForceUpdateBlueprintHotkeyTexts();
    }

    private string GetHotkeyName(NamespaceID hotKey)
    {
        if (Game.IsMobile() || !Global.Options.ShowHotkeyIndicators())
            return string.Empty;
        var key = Options.GetKeyBinding(hotKey);
        return key == KeyCode.None ? string.Empty : Main.InputManager.GetKeyCodeName(key);
    }

    private void OnOptionChangedBoolCallback(NamespaceID id, bool value)
    {
        if (id == LogicOptionItemID.showHotkeys)
            UpdateHotkeyTexts();
    }

    private void OnKeybindingChangedCallback(NamespaceID hotKey, KeyCode code) => UpdateHotkeyTexts();
    private void OnKeybindingsResetCallback() => UpdateHotkeyTexts();
}
