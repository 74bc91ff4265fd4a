namespace Lumo.Platform.Sounds;

/// <summary>Recorded sound in memory: 16 bits a sample, one or two channels side by side.</summary>
public sealed class AudioClip
{
    /// <summary>Samples a second, for everything that sounds.</summary>
    public const int Rate = 44100;

    public AudioClip(string name, int channels, short[] data)
    {
        ArgumentOutOfRangeException.ThrowIfNotEqual(channels is 1 or 2 && data.Length % channels == 0, true, nameof(channels));
        Name = name;
        Channels = channels;
        Data = data;
    }

    public string Name { get; }
    public int Channels { get; }

    /// <summary>Length in samples of each channel.</summary>
    public int Samples => Data.Length / Channels;

    /// <summary>Length in seconds.</summary>
    public float Length => Samples / (float)Rate;

    /// <summary>How loud its loudest moment is to the ear, in decibels below full scale.</summary>
    public float Loudness => Synthesis.Loudness.Measure(Array.ConvertAll(Data, s => s / 32768f), Channels);

    /// <summary>How loud it is on the whole.</summary>
    public float MeanLoudness => Synthesis.Loudness.MeasureMean(Array.ConvertAll(Data, s => s / 32768f), Channels);

    /// <summary>All samples, those of two channels in turns.</summary>
    public short[] Data { get; }
}
