using Lumo.Platform.Animation;
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Talks;

/// <summary>What is being said.</summary>
public sealed class SpeechBubble : Component
{
    public Animator animator = null!;
    public Label text = null!;

    public void SetShowing(bool showing) => animator.SetBool("Show", showing);
    public void ForceReshow() => animator.SetTrigger("Reshow");
    public void SetDirection(int direction) => animator.SetInt("Direction", direction);
    public void SetText(string value) => text.Text = value;
}
