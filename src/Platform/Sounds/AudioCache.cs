using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text;
using Lumo.Platform.Art;

namespace Lumo.Platform.Sounds;

/// <summary>Keeps finished sounds between runs, named by the hash of what describes them.</summary>
internal sealed class AudioCache(string folder)
{
    // Raise it when descriptions sound different than before.
    private const int Recipe = 2;
    private const int MostBytes = 1 << 28;

    public static string DefaultFolder => Path.Combine(Path.GetDirectoryName(ArtCache.DefaultFolder)!, "sound");

    public bool Has(string source, string name) => File.Exists(FileOf(source, name));

    public AudioClip? Load(string source, string name)
    {
        try
        {
            using var file = File.OpenRead(FileOf(source, name));
            var channels = file.ReadByte();
            if (channels is not (1 or 2) || file.Length > MostBytes || (file.Length - 1) % (channels * 2) != 0)
                return null;
            var data = new short[(file.Length - 1) / 2];
            file.ReadExactly(MemoryMarshal.AsBytes(data.AsSpan()));
            return new(name, channels, data);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }

    public void Save(string source, AudioClip clip)
    {
        try
        {
            Directory.CreateDirectory(folder);
            var path = FileOf(source, clip.Name);
            var aside = $"{path}.{Guid.NewGuid():N}";
            using (var file = File.Create(aside))
            {
                file.WriteByte((byte)clip.Channels);
                file.Write(MemoryMarshal.AsBytes(clip.Data.AsSpan()));
            }
            File.Move(aside, path, true);
            foreach (var old in Directory.EnumerateFiles(folder, Prefix(clip.Name) + "*.pcm").Where(f => f != path))
                File.Delete(old);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            // The next start works it out again; nothing else is lost.
            Log.LogWarning($"Finished sounds could not be kept in {folder}: {e.Message}");
        }
    }

    private static string Prefix(string name) => name.Replace('/', '.') + "@";

    private string FileOf(string source, string name)
    {
        var text = Encoding.UTF8.GetBytes($"{Recipe}\n{File.ReadAllText(source)}");
        return Path.Combine(folder, $"{Prefix(name)}{Convert.ToHexStringLower(SHA256.HashData(text)[..10])}.pcm");
    }
}
