/*
 * Plays the first entry of the list whose name equals the given one; an entry with no particle set
 * is passed over without a warning.
 */
using Lumo.Platform.Scenes;

namespace Lumo.Models.Components;

/// <summary>Lets animations start particles.</summary>
public sealed class AnimationParticlePlayer : Component
{
    public List<ParticlePair> particles = [];

    public void Play(string name)
    {
        if (particles.Find(pair => pair.name == name) is { } found)
            found.particle?.Play();
        else
            Log.LogWarning($"{Object.Path} has no particles named {name}.");
    }
}
