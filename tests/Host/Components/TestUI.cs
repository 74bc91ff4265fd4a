namespace Lumo.Host.Components;

/// <summary>The level screen without a screen. All tools are there from the start; a point on it is a point of the lawn.</summary>
public class TestUI(LevelEngine level) : TestComponent(level, "ui"), IUIComponent
{
    private bool energy = true;
    private bool blueprints = true;
    private bool pickaxe = true;
    private bool starshard = true;
    private bool trigger = true;

    public List<Dialog> Dialogs { get; } = [];

    /// <summary>What the hint arrow points to: a slot, an entity or the name of a tool.</summary>
    public object? Hint { get; private set; }
    public NamespaceID? BossBarStyle { get; private set; }
    public bool IsInputDisabled { get; private set; }
    public string? AreaPreset { get; private set; }
    public TestModel AreaModel { get; } = new();

    /// <summary>Passing effects, by the names of the operations.</summary>
    public List<string> Effects { get; } = [];

    public Vector3 ScreenToLawnPositionByY(Vector2 screenPosition, float y) => new(screenPosition.X, y, screenPosition.Y - y);
    public Vector3 ScreenToLawnPositionByZ(Vector2 screenPosition, float z) => new(screenPosition.X, screenPosition.Y - z, z);
    public Vector3 ScreenToLawnPositionByRelativeY(Vector2 screenPosition, float relativeY) => ScreenToLawnPositionByY(screenPosition, relativeY);

    public void SetEnergyActive(bool visible) => energy = visible;
    public bool IsEnergyActive() => energy;
    public void SetBlueprintsActive(bool visible) => blueprints = visible;
    public bool AreBlueprintsActive() => blueprints;
    public void SetPickaxeActive(bool visible) => pickaxe = visible;
    public bool IsPickaxeActive() => pickaxe;
    public void SetStarshardActive(bool visible) => starshard = visible;
    public bool IsStarshardActive() => starshard;
    public void SetTriggerActive(bool visible) => trigger = visible;
    public bool IsTriggerActive() => trigger;

    public void SetHintArrowPointToBlueprint(int index) => Hint = index;
    public void SetHintArrowPointToPickaxe() => Hint = "pickaxe";
    public void SetHintArrowPointToTrigger() => Hint = "trigger";
    public void SetHintArrowPointToStarshard() => Hint = "starshard";
    public void SetHintArrowPointToEntity(Entity entity) => Hint = entity;
    public void HideHintArrow() => Hint = null;

    public void SetProgressBarToBoss(NamespaceID barStyle) => BossBarStyle = barStyle;
    public void SetProgressBarToStage() => BossBarStyle = null;
    public void SetUIAndInputDisabled(bool disabled) => IsInputDisabled = disabled;
    public void ShowDialog(string title, string desc, string[] options, Action<int>? onSelect = null) => Dialogs.Add(new(title, desc, options, onSelect));

    public void PauseGame(int pauseLevel = 0) => SetPaused(true);
    public void ResumeGame(int pauseLevel = 0) => SetPaused(false);
    public void ResumeGameDelayed(int pauseLevel = 0) => SetPaused(false);

    public void SetAreaModelPreset(string? name) => AreaPreset = name;
    public void TriggerModelAnimator(string name) => AreaModel.TriggerAnimation(name);
    public void SetModelAnimatorBool(string name, bool value) => AreaModel.SetAnimationBool(name, value);
    public void SetModelAnimatorInt(string name, int value) => AreaModel.SetAnimationInt(name, value);
    public void SetModelAnimatorFloat(string name, float value) => AreaModel.SetAnimationFloat(name, value);

    public void ShakeScreen(float startAmplitude, float endAmplitude, int time) => Effects.Add(nameof(ShakeScreen));
    public void ShowMoney() => Effects.Add(nameof(ShowMoney));
    public void SetMoneyFade(bool fade) => Effects.Add(nameof(SetMoneyFade));
    public void UpdateLevelName() => Effects.Add(nameof(UpdateLevelName));
    public void FlickerEnergy() => Effects.Add(nameof(FlickerEnergy));

    private void SetPaused(bool paused)
    {
        if (Level.GetLogicComponent() is TestLogic logic)
            logic.IsPaused = paused;
    }
}
