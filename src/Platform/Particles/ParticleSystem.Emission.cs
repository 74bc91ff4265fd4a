/*
 * Brings particles into being for time that passes, for distance the object covers, and on request
 * through Emit. All three ways end in EmitOne, which places a particle, picks its values and
 * appends it to the shared particles array. Update calls EmitOverTime before EmitOverDistance,
 * which carries on the same emitted counter. A particle's random values come from its own seed and
 * a step number, so a further random property needs a step that no other uses.
 */
namespace Lumo.Platform.Particles;

public sealed partial class ParticleSystem
{
    private Vector3 lastPosition;
    /// <summary>
    /// Counted in particles, not units: the fraction of the next one that is still owed, carried
    /// from update to update.
    /// </summary>
    private float distance;
    private uint emitted;

    /// <summary>Lets some particles go now, whether it plays or not.</summary>
    public void Emit(int number)
    {
        if (Seed == 0)
            Seed = (uint)Random.Shared.Next(1, int.MaxValue);
        // A system that only emits on request plays as long as something flies.
        if (!IsPaused)
            IsPlaying = true;
        for (; number > 0; number--)
            EmitOne(Vector3.Zero);
        Draw();
    }

    /// <summary>
    /// What a stretch of time brings. It depends on the time alone, so that a restored system emits what it would have emitted.
    /// </summary>
    private void EmitOverTime(float deltaTime)
    {
        emitted = 0;
        // With Duration 5, Time 4.9 and 0.3 seconds to spend, the first round covers 4.9 to 5 and,
        // if Loop is set, the second covers 0 to 0.2.
        for (var left = deltaTime; left > 0 && emits;)
        {
            var to = Math.Min(Time + left, Duration);
            EmitBetween(Time, to);
            // The least step makes the loop end even where Duration is 0 and no round moves Time
            // on.
            left -= Math.Max(to - Time, 1e-4f);
            Time = to;
            if (to < Duration)
                return;
            Time = Loop ? 0 : Time;
            emits = Loop;
        }
    }

    private void EmitBetween(float from, float to)
    {
        // Counting whole particles since time 0 needs no stored remainder: at a rate of 10, going
        // from 0.25 to 0.48 gives 4 - 2 = 2.
        var number = (int)(MathF.Floor(to * RateOverTime) - MathF.Floor(from * RateOverTime));
        foreach (var burst in Bursts)
        {
            for (var i = 0; i < burst.Cycles; i++)
            {
                var moment = burst.Time + i * burst.Interval;
                // The end is left out, so a moment on the border of two updates counts once.
                if (moment >= from && moment < to)
                    number += (int)MathF.Round(burst.Count.Evaluate(from / Duration, ParticleNoise.Share(Seed, (uint)i)));
            }
        }
        for (; number > 0; number--)
            EmitOne(Vector3.Zero);
    }

    private void EmitOverDistance()
    {
        var position = Object.Position;
        var way = position - lastPosition;
        lastPosition = position;
        if (RateOverDistance <= 0 || !emits || way == Vector3.Zero)
            return;
        // With 0.5 before and 2.5 after, two particles come, at (1 - 2.5) / 2 = -0.75 and -0.25 of
        // the way, counted back from where the object is now.
        var before = distance;
        distance += way.Magnitude * RateOverDistance;
        var number = MathF.Floor(distance);
        // They lie on the way, not in a heap at its end.
        for (var i = 1; i <= number; i++)
            EmitOne(way * ((i - distance) / (distance - before)));
        distance -= number;
    }

    private void EmitOne(Vector3 shift)
    {
        if (count >= MaxParticles)
            return;
        if (count == particles.Length)
            Array.Resize(ref particles, Math.Max(16, count * 2));
        // The counter and the count tell apart particles that begin at the same Time.
        var seed = ParticleNoise.Mix(Seed ^ BitConverter.SingleToUInt32Bits(Time), emitted++ + (uint)count * 7919);
        var (position, velocity) = Place(seed);
        var lifetime = Math.Max(0.001f, Pick(Lifetime, 1));
        var size = Pick(StartSize, 2);
        if (!IsLocal)
        {
            // In the scene, particles are as large and as fast as their object is shown.
            var start = Object.ToScene(position);
            velocity = Object.ToScene(position + velocity) - start;
            position = start + shift;
            var scale = MathF.Abs(Object.Scale.Y);
            size *= scale;
            // The size already holds the scale once, so this power makes it scale to the Growth:
            // scale 4 and Growth 0.5 give 4 * 0.5 = 2.
            if (Growth != 1 && scale > 0)
            {
                var share = MathF.Pow(scale, Growth - 1);
                (size, velocity) = (size * share, velocity * share);
            }
        }
        particles[count++] = new()
        {
            Position = position,
            Velocity = velocity,
            StartSize3D = new(size, size, size),
            Rotation3D = new(0, 0, Pick(StartAngle, 3)),
            AngularVelocity3D = new(0, 0, Pick(Spin, 4)),
            AxisOfRotation = Vector3.Forward,
            RandomSeed = seed,
            StartColor = (Color32)(StartColor?.Evaluate(ParticleNoise.Share(seed, 5)) ?? Foundation.Geometry.Color.White),
            StartLifetime = lifetime,
            RemainingLifetime = lifetime,
        };

        float Pick(ParticleCurve curve, uint step) => curve.Evaluate(Time / Duration, ParticleNoise.Share(seed, step));
    }

    /// <summary>Where a particle begins round the object, and how it flies from there.</summary>
    private (Vector3 Position, Vector3 Velocity) Place(uint seed)
    {
        var offset = Shape == ParticleShape.Point
            ? Vector3.Zero
            : new Vector3(ParticleNoise.Share(seed, 6) - 0.5f, ParticleNoise.Share(seed, 7) - 0.5f, ParticleNoise.Share(seed, 8) - 0.5f);
        // The cube root keeps particles from crowding the middle: a share of 0.125 gives half the
        // full radius, not an eighth.
        if (Shape == ParticleShape.Sphere)
            offset = offset.Normalized * (0.5f * MathF.Cbrt(ParticleNoise.Share(seed, 9)));
        offset = Turn(Vector3.Scale(offset, ShapeScale));
        var direction = Turn(Direction);
        if (Outward)
            direction = new Vector3(offset.X, offset.Y, 0).Normalized;
        var turn = (ParticleNoise.Share(seed, 10) * 2 - 1) * Spread;
        // What begins in the very middle flies anywhere.
        if (direction == Vector3.Zero)
            (direction, turn) = (Vector3.Up, ParticleNoise.Share(seed, 10) * 360);
        var (sin, cos) = MathF.SinCos(turn * (MathF.PI / 180));
        var speed = StartSpeed.Evaluate(Time / Duration, ParticleNoise.Share(seed, 11));
        return (ShapePosition + offset, new Vector3(direction.X * cos - direction.Y * sin, direction.X * sin + direction.Y * cos, direction.Z) * speed);
    }

    private Vector3 Turn(Vector3 vector) => ShapeRotation == Vector3.Zero ? vector : Scenes.SceneObject.Turn(vector, ShapeRotation);
}
