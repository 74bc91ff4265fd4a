using Lumo.Platform.Scenes;

namespace Lumo.Models.Components;

/// <summary>Lets an animation put one thing in another's place, when its value has reached 1.</summary>
public sealed class AnimationObjectToggler : Component
{
    private const float REACHED = 0.99f;

    public float enableB;
    public SceneObject? objectA;
    public SceneObject? objectB;

    protected override void OnFrame(float deltaTime)
    {
        objectA?.Active = enableB < REACHED;
        objectB?.Active = enableB >= REACHED;
    }
}
