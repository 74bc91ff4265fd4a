using Lumo.Platform.Animation;
using Lumo.Platform.Widgets;

namespace Lumo.Scenes;

/// <summary>A few words that come and go by themselves.</summary>
public sealed class PopupController : ScenePage
{
    public Animator animator = null!;
    public Label popupText = null!;

    public void ShowPopup(string text)
    {
        popupText.Text = text;
        animator.SetTrigger("Show");
    }
}
