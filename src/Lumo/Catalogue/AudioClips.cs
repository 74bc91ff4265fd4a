using Lumo.Platform.Sounds;

namespace Lumo.Catalogue;

/// <summary>Sounds and music, which the audio library works out.</summary>
/// <param name="early">The names of what is heard before the title screen; the end of a name may be left out.</param>
public sealed class AudioClips(AudioLibrary library, params IReadOnlyList<string> early) : IAssetSource
{
    private const string MUSICS = "musics/";

    public IEnumerable<CatalogueEntry> FindAssets() => library.Names().SelectMany(name => name.StartsWith(MUSICS, StringComparison.Ordinal)
        ? new[] { Track($"{name}/main"), Track($"{name}/sub") }
        : [Create(name, typeof(AudioClip), ResourceLabels.SOUND, () => library.Find(name) ?? throw new FileNotFoundException($"There is no sound {name}."))]);

    private CatalogueEntry Track(string name) => Create(name, typeof(MusicTrack), ResourceLabels.MUSIC, () => new MusicTrack(library, name));

    private CatalogueEntry Create(string name, Type type, string kind, Func<object> load)
    {
        var phase = early.Any(start => name.StartsWith(start, StringComparison.Ordinal)) ? ResourceLabels.INIT : ResourceLabels.MAIN;
        return new CatalogueEntry(new ResourceLocation(name, type, name), [kind, phase], load);
    }
}
