/*
 * Brings the level's numbers and states to the screen. UpdateFrameUI runs each frame and, while
 * the game is running, pushes energy, progress and the held slot anew, so these need no events.
 * What must stand still in a pause or after a loss is given a speed of zero or skipped. The small
 * methods beside it pass single requests on to the UI preset.
 */
using System.Globalization;

namespace Lumo.Levels;

// What the level's screen says, pushed into it frame by frame.
public sealed partial class LevelController
{
    private bool energyActive = true;
    private bool blueprintsActive = true;

    /// <summary>
    /// Setting it stores the value and shows it at once; the field only serves to read it back.
    /// </summary>
    [Platform.Templates.NotAuthored]
    public bool EnergyActive { get => energyActive; set => GetUIPreset().SetEnergyActive(energyActive = value); }

    [Platform.Templates.NotAuthored]
    public bool BlueprintsActive { get => blueprintsActive; set => ui!.Blueprints.SetBlueprintsActive(blueprintsActive = value); }

    public void UpdateLevelName() => GetUIPreset().SetLevelName(LevelManager.GetStageName(level));
    public void ShowMoney() => GetUIPreset().ResetMoneyFadeTime();
    public void SetMoneyFade(bool fade) => GetUIPreset().SetMoneyFade(fade);
    public void FlickerEnergy() => GetUIPreset().FlickerEnergy();

    public void PlayReadySetBuild()
    {
        GetUIPreset().ShowReadySetBuild();
        level.PlaySound(LogicSoundID.readySetBuild);
    }

    /// <summary>What is still on its way counts, but is not shown.</summary>
    public void UpdateEnergy()
    {
        // Rounded down and never below zero: 75.8 with 25 on its way shows 50, and 20 with 25 on
        // its way shows 0.
        var energy = MathF.Max(0, MathF.Floor(level.Energy - level.GetDelayedEnergy()));
        GetUIPreset().SetEnergy(((int)energy).ToString(CultureInfo.InvariantCulture));
    }

    /// <summary>
    /// Grouped in thousands without decimals, so 12500 reads 12,500 whatever the system's language.
    /// Unlike energy, it is not held at zero.
    /// </summary>
    public void UpdateMoney() =>
        GetUIPreset().SetMoney((level.GetMoney() - level.GetDelayedMoney()).ToString("N0", CultureInfo.InvariantCulture));

    private void UpdateFrameUI(float deltaTime, float gameSpeed)
    {
        var isRunning = IsGameRunning();
        // After a loss, progress and the held item's model are not touched any more.
        if (!IsGameOver())
        {
            if (isRunning)
            {
                Progress.AdvanceLevelProgress(deltaTime);
                UpdateHeldItemPosition();
                UpdateInLevelUI();
                UpdateTwinkle(deltaTime);
            }
            // The model is still updated when the game is not running, but with no time passing,
            // so it stands still.
            var speed = isRunning ? gameSpeed : 0;
            ui!.UpdateHeldItemModelFrame(speed * deltaTime);
            ui.SetHeldItemModelSimulationSpeed(speed);
        }
        // Restarts the fade in each paused frame, so the money stays visible as long as the pause
        // lasts.
        if (isPaused)
            ShowMoney();
        ui!.SetRaycastDisabled(IsInputDisabled());
        GetUIPreset().UpdateFrame((isPaused ? 0 : gameSpeed) * deltaTime);
    }

    private void UpdateInLevelUI()
    {
        UpdateEnergy();
        Progress.UpdateLevelProgressUI();
        Tools.UpdateHeldSlotUI();
    }

    /// <summary>
    /// Only the starshard icon is watched, and any other property is ignored. Keys are compared by
    /// their Key value.
    /// </summary>
    private void OnLevelPropertyChangedCallback(IPropertyKey key, object? before, object? after, bool triggersEvaluation)
    {
        if (key.Key == LogicAreaProps.STARSHARD_ICON.Key)
            Tools.SetStarshardIcon();
    }
}
