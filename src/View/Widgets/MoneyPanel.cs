using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Widgets;

/// <summary>The player's money. In a level it fades when nothing has come in for a while.</summary>
public sealed class MoneyPanel : Component
{
    public WidgetGroup? canvasGroup;
    public Label? moneyText;
    public bool willFade;

    /// <summary>Seconds for which it is seen.</summary>
    public float maxFadeTimeout = 3;

    private float fadeTimeout;

    public void SetMoney(string money) => moneyText!.Text = money;
    public void SetFade(bool fade) => willFade = fade;
    public void Hide() => fadeTimeout = 0;
    public void ResetTimeout() => fadeTimeout = maxFadeTimeout;

    protected override void OnFrame(float deltaTime)
    {
        fadeTimeout = willFade ? Math.Max(0, fadeTimeout - deltaTime) : maxFadeTimeout;
        canvasGroup!.Opacity = Math.Clamp(fadeTimeout * 2, 0, 1);
    }
}
