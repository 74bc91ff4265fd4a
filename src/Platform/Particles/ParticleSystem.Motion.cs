/*
 * Moves particles on in time and turns them into what is drawn. Update first moves the old ones
 * and drops the dead, then emits new ones, so these do not move before the next update. Draw then
 * refills the drawn array, which IParticleSource hands out up to drawnCount. Once nothing flies
 * and nothing more is emitted, Update resets the system and may destroy the object.
 */
using Lumo.Platform.Rendering;

namespace Lumo.Platform.Particles;

public sealed partial class ParticleSystem
{
    private const int COLOR_STEPS = 64;

    private DrawnParticle[] drawn = [];
    private int drawnCount;
    private Color[]? colors;
    private ParticleRenderer? look;

    ReadOnlySpan<DrawnParticle> IParticleSource.Particles => drawn.AsSpan(0, drawnCount);

    /// <summary>Lets time pass for the particles.</summary>
    public void Update(float deltaTime)
    {
        deltaTime *= SimulationSpeed;
        if (!IsPlaying || deltaTime <= 0)
            return;
        Move(deltaTime);
        EmitOverTime(deltaTime);
        EmitOverDistance();
        Draw();
        if (count > 0 || emits)
            return;
        Finish();
        if (EndsObject)
            Object.Destroy();
    }

    private void Move(float deltaTime)
    {
        var push = (Force + Vector3.Down * Gravity) * deltaTime;
        // Dividing, rather than subtracting, lets a positive drag slow a particle without turning
        // it back, however long the update: Drag 2 over 0.5 seconds halves the speed.
        var hold = 1 / (1 + Drag * deltaTime);
        var floor = Floor is null ? float.MinValue : IsLocal ? Object.ToLocal(Floor.Position).Y : Floor.Position.Y;
        var alive = 0;
        var hits = 0;
        for (var i = 0; i < count; i++)
        {
            ref var particle = ref particles[i];
            particle.RemainingLifetime -= deltaTime;
            if (particle.RemainingLifetime <= 0)
                continue;
            particle.Velocity = (particle.Velocity + push) * hold;
            particle.Position += particle.Velocity * deltaTime;
            particle.Rotation3D += particle.AngularVelocity3D * deltaTime;
            if (particle.Position.Y < floor && particle.Velocity.Y < 0 && Land(ref particle, floor, push.Y))
                hits++;
            // The order stays: what overlaps must not flicker.
            particles[alive++] = particle;
        }
        count = alive;
        // Told only after the loop, when particles and count agree again, as a listener may emit
        // or stop this very system.
        for (; hits > 0; hits--)
            Collided?.Invoke(Floor!);
    }

    /// <summary>Whether it hit the ground, rather than lying on it.</summary>
    private bool Land(ref Particle particle, float floor, float fall)
    {
        // A particle at rest gains about one update's fall each time. With Gravity 10 and 0.02
        // seconds that is -0.2, and only a speed below -0.6 counts as a hit.
        var isHit = particle.Velocity.Y < fall * 3;
        particle.Position = particle.Position with { Y = floor };
        particle.Velocity = new(particle.Velocity.X * Bounce, isHit ? -particle.Velocity.Y * Bounce : 0, particle.Velocity.Z * Bounce);
        particle.AngularVelocity3D *= Bounce;
        return isHit;
    }

    private void Draw()
    {
        if (drawn.Length < count)
            drawn = new DrawnParticle[particles.Length];
        drawnCount = count;
        // Baked once and kept until the Color setter clears it.
        colors ??= Bake();
        look ??= Object.Get<ParticleRenderer>();
        var pictures = Math.Max(1, look?.Sprites.Count ?? 1);
        for (var i = 0; i < count; i++)
        {
            ref readonly var particle = ref particles[i];
            // Staying below 1 keeps the colour index in range: 0.9999 * 64 gives 63, the last one.
            var age = Math.Clamp(particle.Age, 0, 0.9999f);
            var size = Size.Evaluate(age, ParticleNoise.Share(particle.RandomSeed, 12));
            var angle = FacesMotion ? MathF.Atan2(particle.Velocity.Y, particle.Velocity.X) * (180 / MathF.PI) : 0;
            var picture = PlaysPictures ? (int)(age * pictures) : (int)(ParticleNoise.Mix(particle.RandomSeed, 13) % (uint)pictures);
            drawn[i] = new(particle.Position.XY, angle + particle.Rotation3D.Z, particle.StartSize3D.XY * size,
                (Color)particle.StartColor * colors[(int)(age * COLOR_STEPS)], picture);
        }
    }

    private Color[] Bake() =>
        [.. Enumerable.Range(0, COLOR_STEPS).Select(i => Color?.Evaluate((float)i / (COLOR_STEPS - 1)) ?? Foundation.Geometry.Color.White)];
}
