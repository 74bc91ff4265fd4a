using Lumo.Platform.Templates;

namespace Lumo.Platform.Particles;

/// <summary>Particles that come at once, when the system has run so many seconds; perhaps several times.</summary>
[Authored]
public sealed class ParticleBurst
{
    public float Time { get; set; }
    public ParticleCurve Count { get; set; } = 10;
    public int Cycles { get; set; } = 1;
    public float Interval { get; set; } = 0.1f;
}
