/*
 * Turns the particles towards the way the object moves. Frames measure the movement and apply the
 * stored angle, and logic ticks work out that angle from the latest movement.
 */
using Lumo.Platform.Particles;

namespace Lumo.Models.Components;

/// <summary>A wave that points where it goes.</summary>
public sealed class KnockbackWaveModel : ModelComponent
{
    private const string ANGLE = "Angle";

    public ParticleSystem? particle;

    private Vector3 lastPosition;
    private Vector3 transVelocity;

    public override void Init() => lastPosition = Object.Position;

    public override void UpdateFrame(float deltaTime)
    {
        SetDirection(Model?.GetProperty<float>(ANGLE) ?? 0);
        // Not divided by the frame's time, since only the direction is used: (1, 1) gives 45
        // degrees.
        transVelocity = Object.Position - lastPosition;
        lastPosition = Object.Position;
    }

    public override void UpdateLogic() => Model?.SetProperty(ANGLE, MathF.Atan2(transVelocity.Y, transVelocity.X) * (180 / MathF.PI));

    /// <summary>In degrees, counter-clockwise from the right.</summary>
    public void SetDirection(float angle) => particle?.Object.Angles = new Vector3(0, 0, angle);
}
