using System.Globalization;
using Lumo.Platform.Input;
using Lumo.Platform.Templates;

namespace Lumo.Levels.Parts;

/// <summary>What the level's screen says, pushed into it frame by frame.</summary>
public sealed partial class LevelHUD : LevelControllerPart
{
    private bool energyActive = true;
    private bool blueprintsActive = true;

    [NotAuthored]
    public bool EnergyActive { get => energyActive; set => Preset.SetEnergyActive(energyActive = value); }

    [NotAuthored]
    public bool BlueprintsActive { get => blueprintsActive; set => UI.Blueprints.SetBlueprintsActive(blueprintsActive = value); }

    public override void Init(LevelController controller)
    {
        base.Init(controller);
        controller.OnSave += WriteToSerializable_UI;
        controller.OnLoad += ReadFromSerializable_UI;
        Preset.HideMoney();
        Preset.SetUIVisibleState(LevelUIPreset.VisibleState.Nothing);
        Preset.OnArtifactPointerEnter += UI_OnArtifactPointerEnterCallback;
        Preset.OnArtifactPointerExit += UI_OnArtifactPointerExitCallback;
        OptionsManager.OnOptionChangedBool += OnOptionChangedBoolCallback;
        OptionsManager.OnKeybindingChanged += OnKeybindingChangedCallback;
        OptionsManager.OnKeybindingsReset += OnKeybindingsResetCallback;
    }

    public override void AddEngineCallbacks(LevelEngine level)
    {
        level.AddTrigger(LevelCallbacks.POST_WAVE_FINISHED, (_, _) => UpdateLevelName());
        level.AddTrigger(LogicLevelCallbacks.POST_HUGE_WAVE_APPROACH, (_, _) => Preset.ShowHugeWaveText());
        level.AddTrigger(LogicLevelCallbacks.POST_FINAL_WAVE, (_, _) => Preset.ShowFinalWaveText());
    }

    public override void PostLevelStart()
    {
        Preset.SetUIVisibleState(LevelUIPreset.VisibleState.InLevel);
        UpdateInLevelUI();
        Preset.SetReceiveRaycasts(true);
        Preset.UpdateFrame(0);
    }

    public override void PostLevelLoad()
    {
        Preset.SetUIVisibleState(LevelUIPreset.VisibleState.InLevel);
        UpdateInLevelUI();
        ShowMoney();
    }

    public override void UpdateFrame(float deltaTime, float simulationSpeed)
    {
        UI.SetScreenCover(Level.GetScreenCover());
        UpdateFrameUI(simulationSpeed * deltaTime);
        UpdateMoney();
        UpdateArtifacts();
    }

    /// <summary>All that there is to be seen when no level could be restored, too.</summary>
    public void UpdateFrameUI(float levelTime)
    {
        if (Controller.IsGameRunning())
            UpdateEnergy();
        if (Controller.IsGamePaused())
            ShowMoney();
        UI.SetRaycastDisabled(Controller.IsInputDisabled());
        Preset.UpdateFrame(levelTime);
    }

    public void UpdateLevelName() => Preset.SetLevelName(Main.LevelManager.GetStageName(Level));
    public void ShowMoney() => Preset.ResetMoneyFadeTime();
    public void SetMoneyFade(bool fade) => Preset.SetMoneyFade(fade);
    public void FlickerEnergy() => Preset.FlickerEnergy();

    public void PlayReadySetBuild()
    {
        Preset.ShowReadySetBuild();
        Level.PlaySound(LogicSoundID.readySetBuild);
    }

    /// <summary>What is still on its way counts, but is not shown.</summary>
    public void UpdateEnergy()
    {
        var energy = MathF.Max(0, MathF.Floor(Level.Energy - Level.GetDelayedEnergy()));
        Preset.SetEnergy(((int)energy).ToString(CultureInfo.InvariantCulture));
    }

    public void UpdateHotkeyTexts()
    {
        Preset.SetPickaxeHotkeyText(GetHotkeyName(HotKeys.pickaxe));
        Preset.SetStarshardHotkeyText(GetHotkeyName(HotKeys.starshard));
        Preset.SetTriggerHotkeyText(GetHotkeyName(HotKeys.trigger));
        Preset.SetSpeedUpHotkeyText(GetHotkeyName(HotKeys.fastForward));
        Controller.BlueprintController.ForceUpdateBlueprintHotkeyTexts();
    }

    protected override void OnDestroy()
    {
        OptionsManager.OnOptionChangedBool -= OnOptionChangedBoolCallback;
        OptionsManager.OnKeybindingChanged -= OnKeybindingChangedCallback;
        OptionsManager.OnKeybindingsReset -= OnKeybindingsResetCallback;
    }

    private void UpdateInLevelUI()
    {
        UpdateLevelName();
        UpdateEnergy();
        UpdateMoney();
        Preset.SetDifficulty(Game.GetDifficultyName(Level.Difficulty));
    }

    private void UpdateMoney() => Preset.SetMoney((Level.GetMoney() - Level.GetDelayedMoney()).ToString("N0", CultureInfo.InvariantCulture));

    private static string GetHotkeyName(NamespaceID hotKey)
    {
        if (Main.IsMobile() || !Main.OptionsManager.ShowHotkeyIndicators())
            return string.Empty;
        var key = Main.OptionsManager.GetKeyBinding(hotKey);
        return key == KeyCode.None ? string.Empty : Main.InputManager.GetKeyCodeName(key);
    }

    private void OnOptionChangedBoolCallback(NamespaceID id, bool value)
    {
        if (id == LogicOptionItemID.showHotkeys)
            UpdateHotkeyTexts();
    }

    private void OnKeybindingChangedCallback(NamespaceID hotKey, KeyCode code) => UpdateHotkeyTexts();
    private void OnKeybindingsResetCallback() => UpdateHotkeyTexts();

    private void WriteToSerializable_UI(SerializableLevelController seri)
    {
        seri.energyActive = EnergyActive;
        seri.blueprintsActive = BlueprintsActive;
        seri.uiPreset = Preset.ToSerializable();
    }

    private void ReadFromSerializable_UI(SerializableLevelController seri)
    {
        // The screen can only restore the artifacts that it shows.
        UpdateArtifacts();
        EnergyActive = seri.energyActive;
        BlueprintsActive = seri.blueprintsActive;
        if (seri.uiPreset is not null)
            Preset.LoadFromSerializable(seri.uiPreset);
        Preset.UpdateFrame(0);
    }
}
