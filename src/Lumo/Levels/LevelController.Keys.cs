using Lumo.Platform.Input;

namespace Lumo.Levels;

public sealed partial class LevelController
{
    private const int HOTKEY_SLOTS = 10;

    private bool IsDown(KeyCode key) => key != KeyCode.None && Main.InputManager.Devices.GetKeyDown(key);
    private bool IsDown(NamespaceID hotKey) => IsDown(Options.GetKeyBinding(hotKey));

    private void UpdateKeys()
    {
        UpdatePauseKeys();
        if (!IsGameOver() && !IsOptionsDialogOpen())
        {
            if (IsDown(HotKeys.fastForward))
                SwitchSpeedUp();
            if (IsDown(HotKeys.hpBars))
                SwitchHPBars();
        }
        if (!IsGameRunning())
            return;
        UpdateBlueprintKeys();
        if (IsDown(HotKeys.pickaxe))
            Tools.ClickPickaxe();
        if (IsDown(HotKeys.starshard))
            Tools.ClickStarshard();
        if (IsDown(HotKeys.trigger))
            Tools.ClickTrigger();
        if (Main.DebugManager.CanUseDebugFeatures() && IsDown(KeyCode.F7))
            SwitchAdvancedPause();
    }

    private void UpdatePauseKeys()
    {
        if (!IsGameStarted() || IsGameOver() || levelLoaded)
            return;
        if (IsDown(KeyCode.Space))
            TogglePause(ShowPausedDialog);
        else if (IsDown(KeyCode.Escape))
            TogglePause(ShowOptionsDialog);
    }

    private void TogglePause(Action showDialog)
    {
        if (isPaused)
            ResumeGame();
        else if (!IsPauseDisabled())
        {
            PauseGame();
            level.PlaySound(LogicSoundID.pause);
            showDialog();
        }
    }

    private void SwitchHPBars()
    {
        if (!IsHPBarsUnlocked())
        {
            level.PlaySound(LogicSoundID.buzzer);
            return;
        }
        Global.Options.SwitchHPBarEnabled();
        level.PlaySound(Global.Options.IsHPBarEnabled() ? LogicSoundID.dialogItemShow : LogicSoundID.dialogItemHide);
    }

    private void UpdateBlueprintKeys()
    {
        var isConveyor = level.IsConveyorMode();
        var count = isConveyor ? level.GetConveyorSeedPackCount() : level.GetSeedSlotCount();
        for (var i = 0; i < Math.Min(count, HOTKEY_SLOTS); i++)
        {
            var key = Options.GetBlueprintKeyBinding(i);
            if (IsDown(key))
                OnBlueprintKey(i, isConveyor, key);
        }
    }

    private void OnBlueprintKey(int index, bool isConveyor, KeyCode key)
    {
        SeedPack? pack = isConveyor ? level.GetConveyorSeedPackAt(index) : level.GetSeedPackAt(index);
        if (pack is not null)
            level.DoHeldItemPointerEvent(
                new HeldItemTargetBlueprint(level, index, isConveyor), new(new PointerData((int)key, PointerTypes.KEY), PointerInteraction.Key));
    }
}
