using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Levels;

/// <summary>A flag on the progress bar that goes up when its wave comes.</summary>
public sealed class ProgressBarBanner : Component
{
    public Box? pole;

    /// <summary>The pole's height while the flag is down.</summary>
    public float startY;

    /// <summary>Its height when the flag is up.</summary>
    public float endY;

    public void SetRiseProgress(float progress) => pole!.Size = pole.Size with { Y = startY + Math.Clamp(progress, 0, 1) * (endY - startY) };
}
