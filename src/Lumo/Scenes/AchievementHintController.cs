using Lumo.Platform.Scenes;
using Lumo.View.Achievements;

namespace Lumo.Scenes;

/// <summary>Shows earned achievements, one after the other.</summary>
public sealed class AchievementHintController : GameComponent
{
    private const string UNKNOWN = "???";

    public AchievementHint? ui;

    /// <summary>How long one is shown, in seconds.</summary>
    public float maxShowTimeout = 5;

    /// <summary>The share of its way that the hint goes in each frame.</summary>
    public float showSpeed = 0.25f;

    private readonly Queue<NamespaceID> achievementEarnQueue = [];
    private float showTimeout;
    private float showBlend;

    public void Show(IEnumerable<NamespaceID> achievements)
    {
        foreach (var id in achievements)
            achievementEarnQueue.Enqueue(id);
    }

    protected override void OnCreate() => ui?.OnClick += () => showTimeout = 0;

    protected override void OnFrame(float deltaTime)
    {
        if (showBlend <= 0.001f && achievementEarnQueue.TryDequeue(out var next))
            ShowNext(next);
        if (showTimeout > 0)
        {
            showTimeout -= deltaTime;
            showBlend = showSpeed + showBlend * (1 - showSpeed);
        }
        else
            showBlend *= 1 - showSpeed;
        ui?.SetVisible(showBlend > 0.01f);
        ui?.SetShowValue(showBlend);
    }

    private void ShowNext(NamespaceID id)
    {
        var meta = Main.ResourceManager.GetAchievementMeta(id);
        var name = meta is null ? UNKNOWN : Main.LanguageManager.GetTextParticular(meta.Name ?? string.Empty, LogicStrings.CONTEXT_ACHIEVEMENT);
        ui?.UpdateAchievement(Main.GetFinalSprite(meta?.Icon), name);
        ui?.SetMobile(Main.UseMobileLayout());
        showTimeout = maxShowTimeout;
    }
}
