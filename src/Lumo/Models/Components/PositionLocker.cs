using Lumo.Platform.Scenes;

namespace Lumo.Models.Components;

/// <summary>Keeps something at its place, whatever moves it.</summary>
public sealed class PositionLocker : Component
{
    public bool localSpace;
    public Vector3 position;

    protected override void OnLateFrame(float deltaTime)
    {
        if (localSpace)
            Object.LocalPosition = position;
        else
            Object.Position = position;
    }
}
