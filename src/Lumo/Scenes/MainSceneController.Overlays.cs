using Lumo.Platform.Widgets;

namespace Lumo.Scenes;

// What lies over every page.
public sealed partial class MainSceneController
{
    private const float PORTAL_FADE_TIME = 2;

    private ITooltipSource? tooltipSource;
    private Action? portalFadedIn;

    public void ShowPopup(string text) => popup.ShowPopup(text);

    /// <summary>Shows them one after the other.</summary>
    public void ShowAchievementEarnTips(IReadOnlyCollection<NamespaceID> achievements)
    {
        achievementHint.Show(achievements);
        if (achievements.Count > 0)
            Main.SoundManager.Play2D(LogicSoundID.achievement);
    }

    /// <summary>Dazzles the player, then goes on.</summary>
    public void PortalFadeIn(Action? onFinished)
    {
        portalFadedIn += onFinished;
        StartPortalFade(1, PORTAL_FADE_TIME);
    }

    public void PortalFadeOut() => StartPortalFade(0, PORTAL_FADE_TIME);
    public void StartPortalFade(float target, float duration) => portal.StartFade(target, duration);
    public void SetPortalAlpha(float alpha) => portal.SetAlpha(alpha);

    public void SetScreenCoverColor(Color value) => ui.SetScreenCoverColor(value);
    public void FadeScreenCoverColor(Color target, float duration) => ui.FadeScreenCoverColor(target, duration);

    public void SetFPSEnabled(bool enabled) => fpsDisplayer.SetActive(enabled);

    /// <param name="x">0 for the left side, 1 for the right.</param>
    /// <param name="y">0 for the bottom, 1 for the top.</param>
    public void SetFPSCorner(float x, float y) => fpsDisplayer.SetCorner(new(x, y));
    public void SetFPS(string text) => fpsDisplayer.SetFPS(text);

    public void ShowTooltip(ITooltipSource? source)
    {
        tooltipSource = source;
        if (source?.GetTarget()?.Anchor is not { IsDisabled: false })
            return;
        UpdateTooltip();
        ui.ShowTooltip();
    }

    /// <summary>It goes with the next frame.</summary>
    public void HideTooltip() => tooltipSource = null;

    public void UpdateTooltip()
    {
        if (tooltipSource?.GetTarget()?.Anchor is not { IsDisabled: false } anchor)
        {
            ui.HideTooltip();
            return;
        }
        ui.SetTooltipContent(tooltipSource.GetContent());
        var position = anchor.Position.XY;
        // The scene and the interface have a camera each.
        if (tooltipSource.GetCamera() is { } camera && ui.Object.Get<Canvas>() is { } canvas)
            position = canvas.ScreenToScene(camera.WorldToScreenPoint(anchor.Position));
        ui.SetTooltipPosition(anchor.Pivot, position);
    }

    protected override void OnFrame(float deltaTime)
    {
        ShowNotices();
        UpdateTooltip();
        UpdateDebugConsole();
    }

    private void OnPortalFadeFinished(float value)
    {
        var action = portalFadedIn;
        portalFadedIn = null;
        action?.Invoke();
    }
}
