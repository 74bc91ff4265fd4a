using Lumo.Platform.Input;

namespace Lumo.Levels.Parts;

/// <summary>What the player does with keys.</summary>
public sealed class LevelKeys : LevelControllerPart
{
    private const int HOTKEY_SLOTS = 10;

    public override void UpdateFrame(float deltaTime, float simulationSpeed)
    {
        if (!Controller.IsInputDisabled())
            UpdateInput();
    }

    private void UpdateInput()
    {
        UpdatePauseKeys();
        if (!Controller.IsGameOver() && !Controller.Dialogs.IsOptionsDialogOpen())
        {
            if (IsDown(HotKeys.fastForward))
                Controller.SwitchSpeedUp();
            if (IsDown(HotKeys.hpBars))
                SwitchHPBars();
        }
        if (!Controller.IsGameRunning())
            return;
        UpdateBlueprintKeys();
        if (IsDown(HotKeys.pickaxe))
            Controller.Tools.ClickPickaxe();
        if (IsDown(HotKeys.starshard))
            Controller.Tools.ClickStarshard();
        if (IsDown(HotKeys.trigger))
            Controller.Tools.ClickTrigger();
        if (Main.DebugManager.CanUseDebugFeatures() && IsDown(KeyCode.F7))
            Controller.SwitchAdvancedPause();
    }

    private static bool IsDown(KeyCode key) => key != KeyCode.None && Main.InputManager.Devices.GetKeyDown(key);
    private static bool IsDown(NamespaceID hotKey) => IsDown(Main.OptionsManager.GetKeyBinding(hotKey));

    private void UpdatePauseKeys()
    {
        if (!Controller.IsGameStarted() || Controller.IsGameOver() || Controller.Dialogs.IsAskedAfterLoading())
            return;
        if (IsDown(KeyCode.Space))
            TogglePause(Controller.Dialogs.ShowPausedDialog);
        else if (IsDown(KeyCode.Escape))
            TogglePause(Controller.Dialogs.ShowOptionsDialog);
    }

    private void TogglePause(Action showDialog)
    {
        if (Controller.IsGamePaused())
            Controller.ResumeGame();
        else if (!Controller.IsPauseDisabled())
        {
            Controller.PauseGame();
            Level.PlaySound(LogicSoundID.pause);
            showDialog();
        }
    }

    private void SwitchHPBars()
    {
        if (!Controller.Entities.IsHPBarsUnlocked())
        {
            Level.PlaySound(LogicSoundID.buzzer);
            return;
        }
        Main.OptionsManager.SwitchHPBarEnabled();
        Level.PlaySound(Main.OptionsManager.IsHPBarEnabled() ? LogicSoundID.dialogItemShow : LogicSoundID.dialogItemHide);
    }

    private void UpdateBlueprintKeys()
    {
        var isConveyor = Level.IsConveyorMode();
        var count = isConveyor ? Level.GetConveyorSeedPackCount() : Level.GetSeedSlotCount();
        for (var i = 0; i < Math.Min(count, HOTKEY_SLOTS); i++)
        {
            var key = Main.OptionsManager.GetBlueprintKeyBinding(i);
            if (IsDown(key))
                OnBlueprintKey(i, isConveyor, key);
        }
    }

    private void OnBlueprintKey(int index, bool isConveyor, KeyCode key)
    {
        SeedPack? pack = isConveyor ? Level.GetConveyorSeedPackAt(index) : Level.GetSeedPackAt(index);
        if (pack is not null)
            Level.DoHeldItemPointerEvent(
                new HeldItemTargetBlueprint(Level, index, isConveyor), new(new PointerData((int)key, PointerTypes.KEY), PointerInteraction.Key));
    }
}
