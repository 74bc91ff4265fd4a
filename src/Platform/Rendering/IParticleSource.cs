namespace Lumo.Platform.Rendering;

/// <summary>Something that moves particles; a <see cref="ParticleRenderer"/> beside it draws them.</summary>
public interface IParticleSource
{
    /// <summary>The particles as they are now, the first drawn lowest.</summary>
    ReadOnlySpan<DrawnParticle> Particles { get; }

    /// <summary>Whether they move with their object, rather than staying behind in the scene.</summary>
    bool IsLocal { get; }
}
