namespace Lumo.Levels.Parts;

/// <summary>Shows how far the waves have come, or how much life the bosses have left.</summary>
public sealed class LevelProgressDisplay : LevelControllerPart
{
    // Shares of the bar in a second.
    private const float PROGRESS_SPEED = 0.1f;

    private float levelProgress;

    /// <summary>How far each flag is raised; the first stands for the last wave.</summary>
    private float[]? bannerProgresses;
    private float bossHealth;
    private float bossMaxHealth;
    private bool progressBarMode;
    private NamespaceID? bossProgressBarStyle;

    public override void Init(LevelController controller)
    {
        base.Init(controller);
        controller.OnSave += WriteToSerializable_ProgressBar;
        controller.OnLoad += ReadFromSerializable_ProgressBar;
        Preset.SetProgressBarVisible(false);
    }

    public override void PostLevelStart()
    {
        StartGame_ProgressBar();
        ShowProgress();
    }

    public override void PostLevelLoad() => ShowProgress();

    public override void UpdateFrame(float deltaTime, float simulationSpeed)
    {
        if (!Controller.IsGameRunning())
            return;
        AdvanceLevelProgress(deltaTime);
        UpdateLevelProgressUI();
    }

    public void SetProgressToStage()
    {
        progressBarMode = false;
        Preset.SetProgressBarMode(false);
    }

    public void SetProgressToBoss(NamespaceID barStyle)
    {
        (progressBarMode, bossProgressBarStyle) = (true, barStyle);
        Preset.SetProgressBarMode(true);
        if (Main.ResourceManager.GetProgressBarMeta(barStyle) is { } meta)
            Preset.SetBossProgressTemplate(GetTemplate(meta));
    }

    private void ShowProgress()
    {
        RefreshProgressBar();
        UpdateLevelProgressUI();
    }

    private void RefreshProgressBar()
    {
        if (progressBarMode && bossProgressBarStyle is { } style && NamespaceID.IsValid(style))
            SetProgressToBoss(style);
        else
            SetProgressToStage();
    }

    private void StartGame_ProgressBar() => (levelProgress, bannerProgresses) = (0, new float[Level.GetTotalFlags()]);

    private void AdvanceLevelProgress(float deltaTime)
    {
        if (progressBarMode)
            MeasureBosses();
        else
            AdvanceStageProgress(deltaTime);
    }

    private static ProgressBarTemplateViewData GetTemplate(ProgressBarMeta meta) => new()
    {
        size = meta.Size,
        backgroundSprite = Main.GetFinalSprite(meta.BackgroundSprite),
        foregroundSprite = Main.GetFinalSprite(meta.ForegroundSprite),
        barSprite = Main.GetFinalSprite(meta.BarSprite),
        iconSprite = Main.GetFinalSprite(meta.IconSprite),
        fromLeft = meta.FromLeft,
        barMode = (View.Levels.ProgressBarMode)meta.BarMode,
        padding = meta.Padding,
        textOffset = meta.TextOffset,
    };

    private void MeasureBosses()
    {
        (bossHealth, bossMaxHealth) = (0, 0);
        foreach (var boss in Level.EnumerateEntities(EntityTypes.BOSS))
        {
            if (!boss.IsHostileEntity() || boss.DontCountBossHP())
                continue;
            bossHealth += boss.Health;
            bossMaxHealth += boss.GetMaxHealth();
        }
    }

    private void AdvanceStageProgress(float deltaTime)
    {
        var flags = Level.GetTotalFlags();
        if (bannerProgresses?.Length != flags)
            Array.Resize(ref bannerProgresses, flags);
        for (var i = 0; i < flags; i++)
        {
            var isReached = Level.CurrentWave >= Level.GetWavesPerFlag() * (flags - i);
            bannerProgresses[i] = Math.Clamp(bannerProgresses[i] + (isReached ? deltaTime : -deltaTime), 0, 1);
        }
        var total = Level.GetTotalWaveCount();
        var target = total < 1 ? 0 : (float)Level.CurrentWave / total;
        var step = PROGRESS_SPEED * deltaTime;
        levelProgress = levelProgress < target ? MathF.Min(target, levelProgress + step) : MathF.Max(target, levelProgress - step);
    }

    private void UpdateLevelProgressUI()
    {
        Preset.SetProgressBarVisible(Level.LevelProgressVisible);
        Preset.SetLevelProgress(levelProgress);
        if (bannerProgresses is not null)
            Preset.SetBannerProgresses(bannerProgresses);
        Preset.SetBossProgress(bossMaxHealth == 0 ? 0 : bossHealth / bossMaxHealth);
        Preset.SetBossProgressText(
            Controller.Entities.IsHPBarsUnlocked()
                ? EntityController.GetHPBarText(bossHealth, bossMaxHealth, Main.OptionsManager.GetHPBarAmountMode())
                : string.Empty);
    }

    private void WriteToSerializable_ProgressBar(SerializableLevelController seri)
    {
        seri.levelProgress = levelProgress;
        seri.bannerProgresses = bannerProgresses?.ToArray();
        seri.bossHealth = bossHealth;
        seri.bossMaxHealth = bossMaxHealth;
        seri.bossProgressBarStyle = bossProgressBarStyle;
        seri.progressBarMode = progressBarMode;
    }

    private void ReadFromSerializable_ProgressBar(SerializableLevelController seri)
    {
        levelProgress = seri.levelProgress;
        bannerProgresses = seri.bannerProgresses?.ToArray();
        bossHealth = seri.bossHealth;
        bossMaxHealth = seri.bossMaxHealth;
        bossProgressBarStyle = seri.bossProgressBarStyle;
        progressBarMode = seri.progressBarMode;
    }
}
