using System.Collections.Concurrent;
using System.Xml;
using System.Xml.Linq;
using Lumo.Platform.Documents;
using Lumo.Platform.Sounds.Synthesis;

namespace Lumo.Platform.Sounds;

/// <summary>
/// All sounds and music of a content folder. They are described as text; each is worked out once and kept for the next start.
/// Names are those of the files: "sounds/shot"; a piece of music has two tracks, "musics/day/main" and "musics/day/sub".
/// </summary>
public sealed class AudioLibrary(string folder, string? cache)
{
    private const string SOUND_FOLDER = "sounds/";
    private const string MUSIC_FOLDER = "musics/";

    private readonly AudioCache? kept = cache is null ? null : new(cache);
    private readonly ConcurrentDictionary<string, Lazy<AudioClip>> sounds = [];
    private readonly ConcurrentDictionary<string, Lock> locks = [];
    private readonly ConcurrentDictionary<string, WeakReference<AudioClip>> musics = [];

    public static string DefaultCache => AudioCache.DefaultFolder;

    /// <summary>The names of everything there is, in ordinal order.</summary>
    public IReadOnlyList<string> Names() => [.. Files(SOUND_FOLDER).Concat(Files(MUSIC_FOLDER)).Order(StringComparer.Ordinal)];

    /// <summary>
    /// A sound or a track by name. Null when there is none; one that cannot be read is logged once and silent. The first call
    /// may take a moment: <see cref="PrepareAsync"/> saves that.
    /// </summary>
    public AudioClip? Find(string name) =>
        name.StartsWith(MUSIC_FOLDER, StringComparison.Ordinal) ? FindTrack(name)
        : File.Exists(FileOf(name)) ? sounds.GetOrAdd(name, n => new(() => LoadSound(n))).Value : null;

    /// <summary>Works out all sounds and music that were not kept, on worker threads.</summary>
    public Task PrepareAsync(Action<float>? report = null) => Task.Run(() =>
    {
        var (names, done) = (Names(), 0);
        // The longest ones first, so that nobody waits for the last.
        Parallel.ForEach(names.OrderBy(n => n.StartsWith(SOUND_FOLDER, StringComparison.Ordinal)),
            new() { MaxDegreeOfParallelism = Math.Max(1, Environment.ProcessorCount - 1) }, name =>
            {
                if (name.StartsWith(SOUND_FOLDER, StringComparison.Ordinal))
                    Find(name);
                else if (kept is not null && !kept.Has(FileOf(name), name + "/main"))
                    LoadTracks(name);
                report?.Invoke(Interlocked.Increment(ref done) / (float)names.Count);
            });
    });

    /// <summary>For whoever writes music: how loud the tunes of a piece are against all else on its two tracks, in decibels.</summary>
    public (float Main, float Sub) WeighTunes(string music) => new MusicDescription(Read(music, "music")).WeighTunes();

    private AudioClip? FindTrack(string name)
    {
        var slash = name.LastIndexOf('/');
        var music = name[..slash];
        if (slash < MUSIC_FOLDER.Length || !File.Exists(FileOf(music)))
            return null;
        lock (locks.GetOrAdd(music, _ => new()))
        {
            // Music is long: it stays in memory only while somebody holds it.
            if (musics.TryGetValue(name, out var reference) && reference.TryGetTarget(out var clip))
                return clip;
            clip = kept?.Load(FileOf(music), name);
            if (clip is null)
            {
                var (main, sub) = LoadTracks(music);
                clip = main.Name == name ? main : sub?.Name == name ? sub : null;
            }
            if (clip is not null)
                musics[name] = new(clip);
            return clip;
        }
    }

    private AudioClip LoadSound(string name) => kept?.Load(FileOf(name), name) ?? Make(name, () =>
    {
        var clip = new SoundDescription(Read(name, "sound")).Render(name);
        return kept?.Save(FileOf(name), clip) ?? clip;
    }) ?? Silence(name);

    private (AudioClip Main, AudioClip? Sub) LoadTracks(string name) => Make<(AudioClip Main, AudioClip? Sub)?>(name, () =>
    {
        var (main, sub) = new MusicDescription(Read(name, "music")).Render(name);
        if (sub is not null)
            sub = kept?.Save(FileOf(name), sub) ?? sub;
        return (kept?.Save(FileOf(name), main) ?? main, sub);
    }) ?? (Silence(name + "/main"), null);

    private static T? Make<T>(string name, Func<T> make)
    {
        try
        {
            return make();
        }
        catch (Exception e) when (e is DocumentException or IOException or UnauthorizedAccessException)
        {
            Log.LogError(e is DocumentException ? e.Message : $"{name}: {e.Message}");
            return default;
        }
    }

    private static AudioClip Silence(string name) => new(name, 1, new short[AudioClip.RATE / 10]);

    private XElement Read(string name, string kind)
    {
        var file = $"{name}.xml";
        try
        {
            var document = XDocument.Load(FileOf(name), LoadOptions.SetLineInfo);
            document.AddAnnotation(new DocumentSource(file));
            return document.Root!.Name.LocalName == kind ? document.Root : throw new DocumentException(document.Root, $"it should be a {kind}");
        }
        catch (XmlException e)
        {
            throw new DocumentException(file, e.Message, e.LineNumber);
        }
    }

    private string FileOf(string name) => Path.Combine(folder, name + ".xml");

    private IEnumerable<string> Files(string kind)
    {
        var place = Path.Combine(folder, kind);
        return Directory.Exists(place)
            ? Directory.EnumerateFiles(place, "*.xml", SearchOption.AllDirectories).Select(f => Path.GetRelativePath(folder, f).Replace('\\', '/')[..^4])
            : [];
    }
}
