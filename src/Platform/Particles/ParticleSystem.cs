using Lumo.Platform.Graphics;
using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;

namespace Lumo.Platform.Particles;

/// <summary>Lets particles go, and moves them until they fade. A <see cref="ParticleRenderer"/> beside it draws them.</summary>
public sealed partial class ParticleSystem : Component, IParticleSource
{
    /// <summary>Seconds that it emits for, or after which it begins again.</summary>
    public float Duration { get; set; } = 5;
    public bool Loop { get; set; } = true;

    /// <summary>Whether it begins when its object wakes up.</summary>
    public bool PlayOnEnable { get; set; } = true;

    /// <summary>Whether its object goes with the last particle.</summary>
    public bool EndsObject { get; set; }
    public int MaxParticles { get; set; } = 1000;

    /// <summary>Particles for each second, and for each unit that the object moves.</summary>
    public float RateOverTime { get; set; }
    public float RateOverDistance { get; set; }
    public List<ParticleBurst> Bursts { get; set; } = [];

    /// <summary>How fast its time runs; 0 freezes it.</summary>
    public float SimulationSpeed { get; set; } = 1;

    public ParticleCurve Lifetime { get; set; } = 1;
    public ParticleCurve StartSpeed { get; set; } = 1;
    public ParticleCurve StartSize { get; set; } = 0.1f;

    /// <summary>How far they grow, and fly, with the scale of their object: 1 like the object itself, 0 not at all.</summary>
    public float Growth { get; set; } = 1;

    /// <summary>Degrees, and degrees a second.</summary>
    public ParticleCurve StartAngle { get; set; } = 0;
    public ParticleCurve Spin { get; set; } = 0;

    /// <summary>Each particle begins with one of these colours.</summary>
    public Gradient? StartColor { get; set; }

    public ParticleShape Shape { get; set; }
    public Vector3 ShapePosition { get; set; }
    public Vector3 ShapeRotation { get; set; }
    public Vector3 ShapeScale { get; set; } = Vector3.One;

    /// <summary>Where particles go, within so many degrees to both sides. The shape's rotation turns it.</summary>
    public Vector3 Direction { get; set; } = Vector3.Up;
    public float Spread { get; set; }

    /// <summary>Lets them fly away from the middle of the shape instead.</summary>
    public bool Outward { get; set; }

    /// <summary>What happens to size and colour over a particle's life.</summary>
    public ParticleCurve Size { get; set; } = 1;
    public Gradient? Color
    {
        get;
        set
        {
            field = value;
            colors = null;
        }
    }

    /// <summary>Units that they fall faster each second, a push of another kind, and how much the air holds them up.</summary>
    public float Gravity { get; set; }
    public Vector3 Force { get; set; }
    public float Drag { get; set; }

    /// <summary>Whether particles point where they fly.</summary>
    public bool FacesMotion { get; set; }

    /// <summary>Whether they run through the pictures of their renderer, instead of having one of them each.</summary>
    public bool PlaysPictures { get; set; }

    public bool IsLocal { get; set; }

    /// <summary>They bounce where this object's ground lies, and keep this share of their speed.</summary>
    public SceneObject? Floor { get; set; }
    public float Bounce { get; set; } = 0.4f;

    /// <summary>Raised when a particle hits the floor.</summary>
    public event Action<SceneObject>? Collided;
}
