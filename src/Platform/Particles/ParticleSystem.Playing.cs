using Lumo.Platform.Templates;

namespace Lumo.Platform.Particles;

public sealed partial class ParticleSystem
{
    private Particle[] particles = [];
    private int count;
    private bool emits;

    /// <summary>What all chance follows from; 0 until it plays for the first time.</summary>
    public uint Seed { get; set; }

    /// <summary>Seconds since it began, or began again.</summary>
    [NotAuthored]
    public float Time { get; set; }

    /// <summary>Whether it moves its particles. It does until the last one has gone.</summary>
    public bool IsPlaying { get; private set; }
    public bool IsPaused { get; private set; }
    public bool IsEmitting => emits && IsPlaying;
    public int ParticleCount => count;

    /// <summary>Begins, goes on after a pause, or begins anew when it had stopped emitting.</summary>
    public void Play(bool withChildren = true)
    {
        if (withChildren)
            TellChildren(static s => s.Play(false));
        if (IsEmitting)
            return;
        if (Seed == 0)
            Seed = (uint)Random.Shared.Next(1, int.MaxValue);
        if (IsPlaying)
            Time = 0;
        emits |= !IsPaused;
        (IsPlaying, IsPaused) = (true, false);
        lastPosition = Object.Position;
    }

    public void Pause(bool withChildren = true)
    {
        if (withChildren)
            TellChildren(static s => s.Pause(false));
        if (IsPlaying)
            (IsPlaying, IsPaused) = (false, true);
    }

    /// <summary>Lets no more particles go. Those that fly end by themselves, or at once.</summary>
    public void Stop(bool withChildren = true, bool clear = false)
    {
        if (withChildren)
            TellChildren(clear ? static s => s.Stop(false, true) : static s => s.Stop(false));
        emits = false;
        if (!clear)
            return;
        count = drawnCount = 0;
        Finish();
    }

    /// <summary>The particles that fly, the oldest first.</summary>
    public ReadOnlySpan<Particle> GetParticles() => particles.AsSpan(0, count);

    /// <summary>Puts others in their place.</summary>
    public void SetParticles(ReadOnlySpan<Particle> others)
    {
        count = others.Length;
        if (particles.Length < count)
            particles = new Particle[count];
        others.CopyTo(particles);
        Draw();
    }

    protected override void OnEnable()
    {
        if (PlayOnEnable)
            Play(false);
    }

    protected override void OnDisable() => Stop(false, true);

    protected override void OnLateFrame(float deltaTime) => Update(deltaTime);

    private void Finish() => (IsPlaying, IsPaused, Time) = (false, false, 0);

    private void TellChildren(Action<ParticleSystem> tell)
    {
        foreach (var system in Object.GetAllInChildren<ParticleSystem>())
        {
            if (system != this)
                tell(system);
        }
    }
}
