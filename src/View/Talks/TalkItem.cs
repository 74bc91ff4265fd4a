using Lumo.Platform.Animation;
using Lumo.Platform.Graphics;
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Talks;

/// <summary>Something that is held up for all to see.</summary>
public sealed class TalkItem : Component
{
    public Animator animator = null!;
    public Image iconImage = null!;

    public void SetShowing(bool showing) => animator.SetBool("Showing", showing);
    public void ForceShow() => animator.SetTrigger("Show");
    public void SetSprite(Sprite? sprite) => iconImage.Sprite = sprite;
}
