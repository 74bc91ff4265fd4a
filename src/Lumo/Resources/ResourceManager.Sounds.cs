/*
 * Finds clips and metas by ID. Clips are there only after their loading phase, while metas come
 * from the documents, so a meta may be found before its clip. A sound is stored as its clip, but
 * music as a track that is asked for the clip at each call.
 */
using Lumo.Platform.Sounds;

namespace Lumo.Resources;

public sealed partial class ResourceManager
{
    public AudioClip? GetSoundClip(NamespaceID? id) => FindInMods(id, mod => mod.Sounds);

    /// <summary>Whoever plays the clip has to hold it.</summary>
    public AudioClip? GetMusicClip(NamespaceID? id) => FindInMods(id, mod => mod.Musics)?.GetClip();

    public SoundMetaList? GetSoundMetaList(string nsp) => GetList(nsp, mod => mod.SoundMetaList);
    public SoundMeta? GetSoundMeta(NamespaceID? id) => Find(id, mod => mod.SoundMetaList?.metas, sound => sound.name);

    public MusicMetaList? GetMusicMetaList(string nsp) => GetList(nsp, mod => mod.MusicMetaList);
    public MusicMeta? GetMusicMeta(NamespaceID? id) => Find(id, mod => mod.MusicMetaList?.metas, music => music.ID);
    public NamespaceID[] GetAllMusicID() => GetAllID(mod => mod.MusicMetaList?.metas, music => music.ID);
    public string GetMusicName(NamespaceID? id) => Translate(GetMusicMeta(id)?.Name ?? LogicStrings.MUSIC_NAME_NONE, LogicStrings.CONTEXT_MUSIC_NAME);
}
