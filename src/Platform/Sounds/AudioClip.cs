using System.Runtime.InteropServices;
using Microsoft.Win32.SafeHandles;

namespace Lumo.Platform.Sounds;

/// <summary>
/// Recorded sound: 16 bits a sample, one or two channels side by side. It lies in memory, or in a file that is read while it plays,
/// since all sounds together take more memory than the rest of the game's objects.
/// </summary>
public sealed class AudioClip
{
    private readonly short[]? data;
    private readonly SafeFileHandle? file;
    private readonly long start;
    private readonly int length;

    /// <summary>Samples a second, for everything that sounds.</summary>
    public const int RATE = 44100;

    public AudioClip(string name, int channels, short[] data)
    {
        ArgumentOutOfRangeException.ThrowIfNotEqual(channels is 1 or 2 && data.Length % channels == 0, true, nameof(channels));
        Name = name;
        Channels = channels;
        this.data = data;
        length = data.Length;
    }

    /// <summary>A clip whose samples begin at a place of a file, and are all that follows.</summary>
    internal AudioClip(string name, int channels, SafeFileHandle file, long start)
    {
        Name = name;
        Channels = channels;
        this.file = file;
        this.start = start;
        length = (int)((RandomAccess.GetLength(file) - start) / sizeof(short));
    }

    public string Name { get; }
    public int Channels { get; }

    /// <summary>Length in samples of each channel.</summary>
    public int Samples => length / Channels;

    /// <summary>Length in seconds.</summary>
    public float Length => Samples / (float)RATE;

    /// <summary>How loud its loudest moment is to the ear, in decibels below full scale.</summary>
    public float Loudness => Synthesis.Loudness.Measure(Array.ConvertAll(Data, s => s / 32768f), Channels);

    /// <summary>How loud it is on the whole.</summary>
    public float MeanLoudness => Synthesis.Loudness.MeasureMean(Array.ConvertAll(Data, s => s / 32768f), Channels);

    /// <summary>All samples, those of two channels in turns.</summary>
    public short[] Data
    {
        get
        {
            if (data is not null)
                return data;
            var all = new short[length];
            Read(0, all);
            return all;
        }
    }

    /// <summary>Some of its samples, among them that at a place; first is the place where they begin. Room is for those that must be read.</summary>
    internal ReadOnlySpan<short> Take(int place, Span<short> room, out int first)
    {
        first = data is null ? place : 0;
        if (data is not null)
            return data;
        var part = room[..Math.Min(room.Length, length - place)];
        Read(place, part);
        return part;
    }

    private void Read(int place, Span<short> into)
    {
        var bytes = MemoryMarshal.AsBytes(into);
        var read = 0;
        try
        {
            read = RandomAccess.Read(file!, bytes, start + place * sizeof(short));
        }
        catch (IOException)
        {
            // What a failing disk does not give is silent.
        }
        bytes[read..].Clear();
    }
}
