using Lumo.Platform.Graphics;
using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;

namespace Lumo.View.ChapterTransitions;

/// <summary>The sky that turns to the next chapter, and the chapter's title.</summary>
public sealed class ChapterTransition : Component
{
    public SceneObject wheelRoot = null!;
    public SpriteRenderer titleRenderer = null!;

    public void SetWheelRootRotation(float rotation) => wheelRoot.LocalAngles = new(0, 0, rotation);
    public void SetTitleSprite(Sprite? sprite) => titleRenderer.Sprite = sprite;
}
