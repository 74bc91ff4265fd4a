using Lumo.Platform.Scenes;

namespace Lumo.Models.Components;

/// <summary>Keeps something upright, or turned in any other way, whatever turns it.</summary>
public sealed class RotationLocker : Component
{
    public bool localSpace;

    /// <summary>In degrees.</summary>
    public Vector3 rotation;

    protected override void OnLateFrame(float deltaTime)
    {
        if (localSpace)
            Object.LocalAngles = rotation;
        else
            Object.Angles = rotation;
    }
}
