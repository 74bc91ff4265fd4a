using Lumo.Audio;

namespace Lumo.Models.Components;

/// <summary>A gun that throws out its shell cases, which ring on the ground.</summary>
public sealed class FrankensteinModel : ModelComponent
{
    public ParticlePlayer? shellCaseParticle;
    public SoundPlayer? shellCaseSoundPlayer;

    public override void Init() => shellCaseParticle?.OnParticleCollisionEvent += (_, _) => shellCaseSoundPlayer?.Play2D();

    public override void OnTrigger(string name)
    {
        if (name == "GunFire")
            shellCaseParticle?.Emit(1);
    }
}
