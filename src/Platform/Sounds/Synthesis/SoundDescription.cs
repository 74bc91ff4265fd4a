/*
 * Mixes the layers of an element into one buffer and makes a clip of it. The constructor reads the
 * settings and needs at least one layer. Render then adds the echoes of the room, closes the loop
 * or trims the end, and only then measures the loudness, since each earlier step changes what is
 * measured.
 */
using System.Xml.Linq;
using Lumo.Platform.Documents;

namespace Lumo.Platform.Sounds.Synthesis;

/// <summary>A sound as its author wrote it: layers, the room round them, and how loud it is among the others.</summary>
internal sealed class SoundDescription
{
    private const float USUAL = -20;
    private const float ROOM_SECONDS = 0.9f;

    private readonly List<Layer> layers;
    private readonly float level, room, loop;

    public SoundDescription(XElement element)
    {
        var read = new Attributes(element);
        level = read.Number("level", 0, -40, 6);
        room = read.Number("room", 0, 0, 1);
        loop = read.Number("loop", 0, 0, 10);
        read.End();
        layers = [.. element.Elements().Select(Layer.Read)];
        if (layers.Count == 0)
            throw new DocumentException(element, "it holds no layer");
    }

    public AudioClip Render(string name)
    {
        var noise = new Noise(1);
        var length = layers.Max(l => l.Length(null));
        // A room of 0.5 leaves 0.45 seconds for its echoes. The added sample keeps the buffer from
        // being empty.
        var buffer = new float[(int)((length + room * ROOM_SECONDS) * AudioClip.RATE) + 1];
        foreach (var layer in layers)
            layer.Render(buffer, null, null, noise);
        if (room > 0)
            AddRoom(buffer);
        buffer = loop > 0 ? Close(buffer) : Trim(buffer);
        return new(name, 1, Loudness.ToRecording(buffer, Loudness.GainTo(USUAL + level, Loudness.Measure(buffer, 1), buffer)));
    }

    private void AddRoom(Span<float> buffer)
    {
        var walls = new Room(ROOM_SECONDS);
        foreach (ref var sample in buffer)
        {
            var (left, right) = walls.Next(sample, sample);
            sample += (left + right) * room;
        }
    }

    /// <summary>Lays the end over the beginning, so that it can go round without a seam.</summary>
    private float[] Close(float[] buffer)
    {
        // At most half the buffer, so that the part laid over the beginning never reaches into
        // itself.
        var overlap = Math.Min((int)(loop * AudioClip.RATE), buffer.Length / 2);
        var closed = buffer[..^overlap];
        for (var i = 0; i < overlap; i++)
        {
            // The squares of sine and cosine add up to 1, which keeps the power even. At i = 0
            // only the tail is heard, and its first sample is the one that followed the last of
            // the closed buffer, so the jump back goes on smoothly.
            var (rise, sink) = MathF.SinCos(i / (float)overlap * MathF.PI / 2);
            closed[i] = buffer[i] * rise + buffer[closed.Length + i] * sink;
        }
        return closed;
    }

    /// <summary>Cuts off the silence at the end, and lets both ends glide from and to nothing.</summary>
    private static float[] Trim(float[] buffer)
    {
        var peak = buffer.Max(Math.Abs);
        var end = buffer.Length;
        // In a silent buffer the peak is 0 and nothing lies below it, so its length stays.
        while (end > 1 && Math.Abs(buffer[end - 1]) < peak * 0.001f)
            end--;
        // Half the length at most, so that the two glides do not overlap in a short sound.
        var (rise, sink) = (Math.Min(32, end / 2), Math.Min(400, end / 2));
        var trimmed = buffer[..end];
        for (var i = 0; i < rise; i++)
            trimmed[i] *= i / (float)rise;
        for (var i = 0; i < sink; i++)
            trimmed[^(i + 1)] *= i / (float)sink;
        return trimmed;
    }
}
