using Lumo.Platform.Particles;
using Lumo.Platform.Scenes;

namespace Lumo.View.Models.Elements;

/// <summary>Lets a particle system have as many particles as the player's options allow, and as much time as the battle has.</summary>
public sealed class ParticlePlayer : Component
{
    /// <summary>The share of particles that stays with the lowest option: gas and fire hurt, and are to be seen.</summary>
    public float minAmount = 0.25f;

    private ParticleSystem? particles;
    private float emitModular;
    private int particlesToEmit;

    /// <summary>A particle has hit an object.</summary>
    public event Action<ParticlePlayer, SceneObject>? OnParticleCollisionEvent;

    public ParticleSystem Particles => particles.Exists() ? particles : particles = Object.Get<ParticleSystem>()!;

    public float GetAmountMultiplier() => minAmount + GetOption() * (1 - minAmount);
    /// <summary>Lets no more particles go, for models that are about to end.</summary>
    public void Stop() => Particles.Stop();

    public void SetSimulationSpeed(float speed) => Particles.SimulationSpeed = speed;
    public void OverrideRateOverTime(float rate) => Particles.RateOverTime = GetAmountMultiplier() * rate;
    public void OverrideRateOverDistance(float rate) => Particles.RateOverDistance = GetAmountMultiplier() * rate;

    /// <summary>Lets particles go with the next frame that has time. Parts of a particle wait for the rest of it.</summary>
    public void Emit(float count)
    {
        emitModular += GetAmountMultiplier() * count;
        var whole = (int)emitModular;
        emitModular -= whole;
        particlesToEmit += whole;
    }

    public static ParticleCurve MultiplyCurve(ParticleCurve curve, float factor) => curve * factor;

    public SerializableParticleSystem ToSerializable() => new(Particles);
    public void LoadFromSerializable(SerializableParticleSystem saved) => saved.Load(Particles);

    protected override void OnCreate()
    {
        var multiplier = GetAmountMultiplier();
        var system = Particles;
        system.Collided += hit => OnParticleCollisionEvent?.Invoke(this, hit);
        system.MaxParticles = (int)MathF.Round(multiplier * system.MaxParticles);
        system.RateOverTime *= multiplier;
        system.RateOverDistance *= multiplier;
        foreach (var burst in system.Bursts)
            burst.Count = MultiplyCurve(burst.Count, multiplier);
    }

    protected override void OnFrame(float deltaTime)
    {
        if (particlesToEmit < 1 || Particles.SimulationSpeed <= 0)
            return;
        Particles.Emit(particlesToEmit);
        particlesToEmit = 0;
    }

    // Templates are also looked at on their own, without a player who has options.
    private static float GetOption() => Global.Options?.GetParticleAmount() ?? 1;
}
