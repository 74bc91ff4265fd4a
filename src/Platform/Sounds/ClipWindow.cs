namespace Lumo.Platform.Sounds;

/// <summary>Gives the samples of a clip one by one. Those that lie in a file are read into the room, as many at a time as it takes.</summary>
internal ref struct ClipWindow(AudioClip clip, Span<short> room)
{
    /// <summary>For a block of two channels, and the sample behind it.</summary>
    public const int ROOM = (AudioMixer.BLOCK + 1) * 2;

    private readonly Span<short> room = room;
    private ReadOnlySpan<short> part;
    private int first;

    public short this[int place]
    {
        get
        {
            if ((uint)(place - first) >= (uint)part.Length)
                part = clip.Take(place, room, out first);
            return part[place - first];
        }
    }
}
