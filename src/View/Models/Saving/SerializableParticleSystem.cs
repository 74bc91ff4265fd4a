using Lumo.Platform.Particles;

namespace Lumo.View.Models.Saving;

/// <summary>A particle system with all that flies.</summary>
public sealed class SerializableParticleSystem
{
    public int stateBeforePaused;
    public int state;
    public int seed;
    public float time;
    public SerializableParticle?[]? particles;

    public SerializableParticleSystem()
    {
    }

    public SerializableParticleSystem(ParticleSystem system)
    {
        state = (int)StateOf(system);
        seed = (int)system.Seed;
        time = system.Time;
        particles = new SerializableParticle[system.ParticleCount];
        for (var i = 0; i < particles.Length; i++)
            particles[i] = new SerializableParticle(system.GetParticles()[i]);
    }

    public enum ParticleState
    {
        Stopped,
        Pausing,
        Playing,
        Emitting,
        EmittingAndPlaying,
    }

    public void Load(ParticleSystem system)
    {
        system.Stop(withChildren: false, clear: true);
        system.Seed = (uint)seed;
        Resume(system);
        system.Time = time;
        if (particles is not null)
            system.SetParticles([.. particles.Select(static particle => particle?.Deserialize() ?? default)]);
    }

    private void Resume(ParticleSystem system)
    {
        switch ((ParticleState)state)
        {
            case ParticleState.Pausing:
                system.Play(withChildren: false);
                system.Pause(withChildren: false);
                break;
            case ParticleState.Playing:
                system.Play(withChildren: false);
                system.Stop(withChildren: false);
                break;
            case ParticleState.EmittingAndPlaying:
                system.Play(withChildren: false);
                break;
        }
    }

    private static ParticleState StateOf(ParticleSystem system) => (system.IsEmitting, system.IsPlaying, system.IsPaused) switch
    {
        (true, true, _) => ParticleState.EmittingAndPlaying,
        (true, false, _) => ParticleState.Emitting,
        (false, true, _) => ParticleState.Playing,
        (_, _, true) => ParticleState.Pausing,
        _ => ParticleState.Stopped,
    };
}
