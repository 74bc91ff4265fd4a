using Lumo.Platform.Sounds;

namespace Lumo.Catalogue;

/// <summary>A track of music. Music is long, so the clip is in memory only while somebody holds it.</summary>
public sealed class MusicTrack(AudioLibrary library, string name)
{
    public string Name { get; } = name;

    public AudioClip? GetClip() => library.Find(Name);
}
