using Lumo.Platform.Scenes;

namespace Lumo.View.Show;

/// <summary>Flies off in a bow, jumps on the ground, and is gone after a while.</summary>
public sealed class Tossed : Component
{
    private const float Gravity = 5;

    private float age;

    public Vector3 Velocity { get; set; } = new(0.7f, 1.8f, 0);
    public float Spin { get; set; } = -320;
    public float Ground { get; set; }
    public float Life { get; set; } = 2.5f;

    protected override void OnFrame(float deltaTime)
    {
        Velocity += Vector3.Down * (Gravity * deltaTime);
        Object.Position += Velocity * deltaTime;
        Object.LocalAngles += new Vector3(0, 0, Spin * deltaTime);
        if (Object.Position.Y < Ground && Velocity.Y < 0)
        {
            Velocity = new(Velocity.X * 0.5f, Velocity.Y * -0.35f, 0);
            Spin *= 0.3f;
        }
        age += deltaTime;
        if (age > Life)
            Object.Destroy();
    }
}
