using Lumo.Platform.Sounds;

namespace Lumo.Resources;

public sealed partial class ResourceManager
{
    public AudioClip? GetSoundClip(NamespaceID? id) => FindInMods(id, mod => mod.Sounds);

    /// <summary>Whoever plays the clip has to hold it.</summary>
    public AudioClip? GetMusicClip(NamespaceID? id) => FindInMods(id, mod => mod.Musics)?.GetClip();
}
