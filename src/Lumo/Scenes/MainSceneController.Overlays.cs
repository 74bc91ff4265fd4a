namespace Lumo.Scenes;

// What lies over every page.
public sealed partial class MainSceneController
{
    public void ShowPopup(string text) => throw Missing("popup");

    /// <summary>Shows them one after the other.</summary>
    public void ShowAchievementEarnTips(IEnumerable<NamespaceID> achievements) => throw Missing("achievement hint");

    /// <summary>Dazzles the player, then goes on.</summary>
    public void PortalFadeIn(Action? onFinished) => throw Missing("portal");
    public void PortalFadeOut() => StartPortalFade(0, 2);
    public void StartPortalFade(float target, float duration) => throw Missing("portal");
    public void SetPortalAlpha(float alpha) => throw Missing("portal");

    public void SetScreenCoverColor(Color value) => throw Missing("screen cover");
    public void FadeScreenCoverColor(Color target, float duration) => throw Missing("screen cover");

    public void SetFPSEnabled(bool enabled) => throw Missing("FPS display");

    /// <param name="x">0 for the left side, 1 for the right.</param>
    /// <param name="y">0 for the bottom, 1 for the top.</param>
    public void SetFPSCorner(float x, float y) => throw Missing("FPS display");
    public void SetFPS(string text) => throw Missing("FPS display");
}
