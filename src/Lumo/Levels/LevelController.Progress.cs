namespace Lumo.Levels;

// How far the waves have come, or how much life the bosses have left.
public sealed partial class LevelController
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

    public void SetProgressToStage()
    {
        progressBarMode = false;
        GetUIPreset().SetProgressBarMode(false);
    }

    public void SetProgressToBoss(NamespaceID barStyle)
    {
        (progressBarMode, bossProgressBarStyle) = (true, barStyle);
        GetUIPreset().SetProgressBarMode(true);
        if (Resources.GetProgressBarMeta(barStyle) is { } meta)
            GetUIPreset().SetBossProgressTemplate(GetTemplate(meta));
    }

    private void RefreshProgressBar()
    {
        if (progressBarMode && bossProgressBarStyle is { } style && NamespaceID.IsValid(style))
            SetProgressToBoss(style);
        else
            SetProgressToStage();
    }

    private ProgressBarTemplateViewData GetTemplate(ProgressBarMeta meta) => new()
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

    private void SetUpProgressBar() => GetUIPreset().SetProgressBarVisible(false);
    private void StartGame_ProgressBar() => (levelProgress, bannerProgresses) = (0, new float[level.GetTotalFlags()]);

    private void AdvanceLevelProgress(float deltaTime)
    {
        if (progressBarMode)
            MeasureBosses();
        else
            AdvanceStageProgress(deltaTime);
    }

    private void MeasureBosses()
    {
        (bossHealth, bossMaxHealth) = (0, 0);
        foreach (var boss in level.EnumerateEntities(EntityTypes.BOSS))
        {
            if (!boss.IsHostileEntity() || boss.DontCountBossHP())
                continue;
            bossHealth += boss.Health;
            bossMaxHealth += boss.GetMaxHealth();
        }
    }

    private void AdvanceStageProgress(float deltaTime)
    {
        var flags = level.GetTotalFlags();
        if (bannerProgresses?.Length != flags)
            Array.Resize(ref bannerProgresses, flags);
        for (var i = 0; i < flags; i++)
        {
            var isReached = level.CurrentWave >= level.GetWavesPerFlag() * (flags - i);
            bannerProgresses[i] = Math.Clamp(bannerProgresses[i] + (isReached ? deltaTime : -deltaTime), 0, 1);
        }
        var total = level.GetTotalWaveCount();
        var target = total < 1 ? 0 : (float)level.CurrentWave / total;
        var step = PROGRESS_SPEED * deltaTime;
        levelProgress = levelProgress < target ? MathF.Min(target, levelProgress + step) : MathF.Max(target, levelProgress - step);
    }

    private void UpdateLevelProgressUI()
    {
        var preset = GetUIPreset();
        preset.SetProgressBarVisible(level.LevelProgressVisible);
        preset.SetLevelProgress(levelProgress);
        if (bannerProgresses is not null)
            preset.SetBannerProgresses(bannerProgresses);
        preset.SetBossProgress(bossMaxHealth == 0 ? 0 : bossHealth / bossMaxHealth);
        preset.SetBossProgressText(
            isHPBarUnlocked ? EntityController.GetHPBarText(bossHealth, bossMaxHealth, Global.Options.GetHPBarAmountMode()) : string.Empty);
    }

    private void WriteToSerializable_ProgressBar(SerializableLevelController seri)
    {
        seri.levelProgress = levelProgress;
        seri.bannerProgresses = bannerProgresses;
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
