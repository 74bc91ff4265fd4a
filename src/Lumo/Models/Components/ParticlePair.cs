using Lumo.Platform.Particles;
using Lumo.Platform.Templates;

namespace Lumo.Models.Components;

/// <summary>A particle system under the name that animations call it by.</summary>
[Authored]
public sealed class ParticlePair
{
    public string name = string.Empty;
    public ParticleSystem? particle;
}
