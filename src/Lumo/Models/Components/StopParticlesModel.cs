namespace Lumo.Models.Components;

/// <summary>Lets particles run out when the rules say so.</summary>
public sealed class StopParticlesModel : ModelComponent
{
    public List<ParticlePlayer> particles = [];

    public override void UpdateFrame(float deltaTime)
    {
        if (Model?.GetProperty<bool>("ParticleStopped") != true)
            return;
        foreach (var player in particles)
        {
            if (player.Exists() && player.Particles.IsPlaying)
                player.Particles.Stop(withChildren: false);
        }
    }
}
