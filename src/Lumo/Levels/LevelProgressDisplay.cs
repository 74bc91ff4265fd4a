namespace Lumo.Levels;

/// <summary>Shows how far the waves have come, or how much life the bosses have left.</summary>
public sealed class LevelProgressDisplay(LevelController controller)
{
    // Shares of the bar in a second.
    private const float PROGRESS_SPEED = 0.1f;

    private readonly LevelUIPreset preset = controller.GetUIPreset();
    private float levelProgress;

    /// <summary>How far each flag is raised; the first stands for the last wave.</summary>
    private float[]? bannerProgresses;
    private float bossHealth;
    private float bossMaxHealth;
    private bool progressBarMode;
    private NamespaceID? bossProgressBarStyle;

    private LevelEngine Level => controller.GetEngine();

    public void SetProgressToStage()
    {
        progressBarMode = false;
        preset.SetProgressBarMode(false);
    }

    public void SetProgressToBoss(NamespaceID barStyle)
    {
        (progressBarMode, bossProgressBarStyle) = (true, barStyle);
        preset.SetProgressBarMode(true);
        if (MainManager.Instance.ResourceManager.GetProgressBarMeta(barStyle) is { } meta)
            preset.SetBossProgressTemplate(GetTemplate(meta));
    }

    public void RefreshProgressBar()
    {
        if (progressBarMode && bossProgressBarStyle is { } style && NamespaceID.IsValid(style))
            SetProgressToBoss(style);
        else
            SetProgressToStage();
    }

    public void StartGame_ProgressBar() => (levelProgress, bannerProgresses) = (0, new float[Level.GetTotalFlags()]);

    public void AdvanceLevelProgress(float deltaTime)
    {
        if (progressBarMode)
            MeasureBosses();
        else
            AdvanceStageProgress(deltaTime);
    }

    private ProgressBarTemplateViewData GetTemplate(ProgressBarMeta meta) => new()
    {
        size = meta.Size,
        backgroundSprite = MainManager.Instance.GetFinalSprite(meta.BackgroundSprite),
        foregroundSprite = MainManager.Instance.GetFinalSprite(meta.ForegroundSprite),
        barSprite = MainManager.Instance.GetFinalSprite(meta.BarSprite),
        iconSprite = MainManager.Instance.GetFinalSprite(meta.IconSprite),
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

    public void UpdateLevelProgressUI()
    {
        preset.SetProgressBarVisible(Level.LevelProgressVisible);
        preset.SetLevelProgress(levelProgress);
        if (bannerProgresses is not null)
            preset.SetBannerProgresses(bannerProgresses);
        preset.SetBossProgress(bossMaxHealth == 0 ? 0 : bossHealth / bossMaxHealth);
        preset.SetBossProgressText(
            controller.IsHPBarsUnlocked() ? EntityController.GetHPBarText(bossHealth, bossMaxHealth, Global.Options.GetHPBarAmountMode()) : string.Empty);
    }

    public void WriteToSerializable_ProgressBar(SerializableLevelController seri)
    {
        seri.levelProgress = levelProgress;
        seri.bannerProgresses = bannerProgresses;
        seri.bossHealth = bossHealth;
        seri.bossMaxHealth = bossMaxHealth;
        seri.bossProgressBarStyle = bossProgressBarStyle;
        seri.progressBarMode = progressBarMode;
    }

    public void ReadFromSerializable_ProgressBar(SerializableLevelController seri)
    {
        levelProgress = seri.levelProgress;
        bannerProgresses = seri.bannerProgresses?.ToArray();
        bossHealth = seri.bossHealth;
        bossMaxHealth = seri.bossMaxHealth;
        bossProgressBarStyle = seri.bossProgressBarStyle;
        progressBarMode = seri.progressBarMode;
    }
}
