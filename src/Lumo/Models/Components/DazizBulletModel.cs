/*
 * Switches between a normal and a dark object when the model's flag changes; isDark starts as
 * false, so a shot that is not dark leaves both untouched.
 */
using Lumo.Platform.Scenes;

namespace Lumo.Models.Components;

/// <summary>A shot that may turn dark.</summary>
public sealed class DazizBulletModel : ModelComponent
{
    public SceneObject? normalObject;
    public SceneObject? darkObject;

    private bool isDark;

    public override void UpdateFrame(float deltaTime)
    {
        var dark = Model?.GetProperty<bool>("Dark") ?? false;
        if (dark == isDark)
            return;
        isDark = dark;
        normalObject?.Active = !dark;
        darkObject?.Active = dark;
    }
}
