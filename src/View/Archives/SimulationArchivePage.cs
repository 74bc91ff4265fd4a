/*
 * Shows the background behind a replayed talk, fitted to the sprite's shape, and shakes the scene
 * on request.
 */
using Lumo.Platform.Graphics;
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Archives;

/// <summary>The place where a talk is told again.</summary>
public sealed class SimulationArchivePage : ArchivePage
{
    public SceneObject? shakeRoot;
    public Image backgroundImage = null!;
    public AspectFitter backgroundRatioFitter = null!;

    public void SetBackground(Sprite? sprite)
    {
        backgroundImage.Sprite = sprite;
        // Width over height: 1600 by 900 gives about 1.78. Without a sprite the last ratio stays.
        if (sprite is not null)
            backgroundRatioFitter.Ratio = sprite.Size.X / sprite.Size.Y;
    }

    /// <summary>
    /// Sets the position outright, so shakes do not add up and a zero vector ends them.
    /// </summary>
    public void SetShake(Vector3 shake) => shakeRoot?.LocalPosition = shake;
}
