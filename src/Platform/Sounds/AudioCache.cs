using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text;
using Lumo.Platform.Art;

namespace Lumo.Platform.Sounds;

/// <summary>Keeps finished sounds between runs, named by the hash of what describes them.</summary>
internal sealed class AudioCache(string folder)
{
    // Raise it when descriptions sound different than before.
    private const int RECIPE = 3;

    public static string DefaultFolder => Path.Combine(CacheFile.DefaultFolder, "sound");

    public bool Has(string source, string name) => CacheFile.Exists(FileOf(source, name));

    public AudioClip? Load(string source, string name)
    {
        using var file = CacheFile.Open(FileOf(source, name));
        if (file is null)
            return null;
        var channels = file.ReadByte();
        return new(name, channels, File.OpenHandle(file.Name, share: FileShare.Read | FileShare.Delete), file.Position);
    }

    /// <summary>The same clip, but out of the memory if it could be kept.</summary>
    public AudioClip Save(string source, AudioClip clip)
    {
        CacheFile.Save(FileOf(source, clip.Name), Prefix(clip.Name), file =>
        {
            file.WriteByte((byte)clip.Channels);
            file.Write(MemoryMarshal.AsBytes(clip.Data.AsSpan()));
        });
        return Load(source, clip.Name) ?? clip;
    }

    private static string Prefix(string name) => name.Replace('/', '.') + "@";

    private string FileOf(string source, string name)
    {
        var text = Encoding.UTF8.GetBytes($"{RECIPE}\n{File.ReadAllText(source)}");
        return Path.Combine(folder, $"{Prefix(name)}{Convert.ToHexStringLower(SHA256.HashData(text)[..10])}.pcm");
    }
}
