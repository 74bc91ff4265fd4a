using Lumo.Platform.Templates;

namespace Lumo.Platform.Animation;

/// <summary>A movement of some parts of a figure.</summary>
public sealed class AnimationClip
{
    internal AnimationClip(string name, float length, bool loops, Curve[] curves, ClipEvent[] events)
    {
        Name = name;
        Length = length;
        Loops = loops;
        Curves = curves;
        Events = events;
    }

    public string Name { get; }

    /// <summary>In seconds.</summary>
    public float Length { get; }

    public bool Loops { get; }

    internal Curve[] Curves { get; }
    internal ClipEvent[] Events { get; }

    /// <summary>The moment in seconds for a share of the clip, which may have run several times.</summary>
    internal float TimeAt(float share) => (Loops ? share - MathF.Floor(share) : Math.Clamp(share, 0, 1)) * Length;
}

/// <summary>A call at a moment of a clip, from an object that it moves.</summary>
internal readonly record struct ClipEvent(float Share, string Path, SceneCall Call);
