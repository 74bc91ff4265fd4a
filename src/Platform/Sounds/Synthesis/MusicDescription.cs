using System.Xml.Linq;
using Lumo.Platform.Documents;

namespace Lumo.Platform.Sounds.Synthesis;

/// <summary>A piece of music as text: instruments, and parts that play them on the main track, the sub track, or both.</summary>
internal sealed class MusicDescription
{
    public const string MAIN_TRACK = "main";
    public const string SUB_TRACK = "sub";
    private const float USUAL = -25;

    private readonly record struct Part(Layer Instrument, bool IsTune, Curve Volume, float Pan, float Room, string? Track, int Tune, Score Score);

    private readonly List<Part> parts = [];
    private readonly float stepSeconds, swing, level, roomSeconds;
    private readonly int steps, stepsInBar;

    public MusicDescription(XElement element)
    {
        var read = new Attributes(element);
        var stepsInBeat = (int)read.Number("steps", 2, 1, 12);
        stepsInBar = stepsInBeat * (int)read.Number("beats", 4, 1, 16);
        stepSeconds = 60 / read.Number("tempo", 120, 20, 400) / stepsInBeat;
        swing = read.Number("swing", 0, 0, 0.6f);
        level = read.Number("level", 0, -40, 6);
        roomSeconds = read.Number("room", 1.4f, 0.1f, 8);
        read.End();

        var instruments = new Dictionary<string, Layer>();
        var bars = new Dictionary<string, string>();
        foreach (var child in element.Elements())
        {
            switch (child.Name.LocalName)
            {
                case "instrument":
                    var instrument = new Attributes(child);
                    instruments[Named(instrument)] = new GroupLayer(instrument);
                    break;
                case "bars":
                    bars[Named(new(child))] = child.Value;
                    break;
                case "part":
                    parts.Add(ReadPart(child, instruments, bars, stepsInBar));
                    break;
                default:
                    throw new DocumentException(child, "music holds instrument, bars and part");
            }
        }
        steps = parts.Count > 0 ? parts.Max(p => p.Score.Steps) : throw new DocumentException(element, "it has no part");
        HasSubTrack = parts.Any(p => p.Track == SUB_TRACK);
    }

    public bool HasSubTrack { get; }

    /// <summary>The main track and the sub track, exactly as long as each other; the second is empty when there is none.</summary>
    public (AudioClip Main, AudioClip? Sub) Render(string name)
    {
        var samples = (int)Math.Round((double)steps * stepSeconds * AudioClip.RATE);
        var both = Mix(samples, part => part.Track is null);
        var main = Mix(samples, part => part.Track == MAIN_TRACK);
        var sub = HasSubTrack ? Mix(samples, part => part.Track == SUB_TRACK) : null;
        for (var i = 0; i < both.Length; i++)
        {
            main[i] += both[i];
            if (sub is not null)
                sub[i] += both[i];
        }
        // One gain for both, so that what they share is equally loud.
        var gain = GainOf(main);
        if (sub is not null)
            gain = Math.Min(gain, GainOf(sub));
        return (new($"{name}/{MAIN_TRACK}", 2, Loudness.ToRecording(main, gain)),
            sub is null ? null : new($"{name}/{SUB_TRACK}", 2, Loudness.ToRecording(sub, gain)));
    }

    private float GainOf(float[] track) => Loudness.GainTo(USUAL + level, Loudness.MeasureMean(track, 2), track);

    /// <summary>How loud its tunes are against all else, in decibels: the parts that play bars named "tune" or "chorus".</summary>
    public (float Main, float Sub) WeighTunes()
    {
        var samples = (int)Math.Round((double)steps * stepSeconds * AudioClip.RATE);
        return (Weigh(MAIN_TRACK), HasSubTrack ? Weigh(SUB_TRACK) : 0);

        float Weigh(string track) => Measure(track, true) - Measure(track, false);
        float Measure(string track, bool tunes) =>
            Loudness.MeasureMean(Mix(samples, part => (part.Track is null || part.Track == track) && part.IsTune == tunes), 2);
    }

    private static string Named(Attributes read) => read.Text("name") ?? throw new DocumentException(read.Element, "it needs a name");

    private static Part ReadPart(XElement element, Dictionary<string, Layer> instruments, Dictionary<string, string> bars, int stepsInBar)
    {
        var read = new Attributes(element);
        var name = read.Text("play") ?? throw new DocumentException(element, "it should say which instrument it plays");
        var instrument = instruments.GetValueOrDefault(name) ?? throw new DocumentException(element, $"there is no instrument \"{name}\" above it");
        var track = read.Text("track");
        if (track is not (null or MAIN_TRACK or SUB_TRACK))
            throw new DocumentException(element, $"track is \"{MAIN_TRACK}\", \"{SUB_TRACK}\", or left out for both");
        var isTune = element.Value.Contains("{tune", StringComparison.Ordinal) || element.Value.Contains("{chorus", StringComparison.Ordinal);
        var part = new Part(
            instrument, isTune, read.Curve("volume") ?? Curve.Constant(1), read.Number("pan", 0, -1, 1), read.Number("room", 0.2f, 0, 2),
            track, (int)read.Number("tune", 0, -48, 48), Score.Read(element, bars, stepsInBar));
        read.End();
        return part;
    }

    private float[] Mix(int samples, Func<Part, bool> isHeard)
    {
        var dry = new float[samples * 2];
        var wet = new float[samples * 2];
        foreach (var part in parts.Where(isHeard))
            Play(part, dry, wet);
        if (wet.Any(s => s != 0))
            AddRoom(dry, wet);
        return dry;
    }

    private void Play(Part part, float[] dry, float[] wet)
    {
        var chance = new Noise(7);
        var notes = new Dictionary<(int?, int), float[]>();
        var (right, left) = MathF.SinCos((part.Pan + 1) * (MathF.PI / 4));
        var all = part.Score.Steps;
        // A shorter part starts over until the others are through.
        for (var round = 0; round < steps; round += all)
        {
            foreach (var note in part.Score.Notes.Where(n => round + n.Step < steps))
            {
                if (!notes.TryGetValue((note.Key, note.Steps), out var sound))
                    notes[(note.Key, note.Steps)] = sound = Render(part, note, chance);
                var step = round + note.Step;
                // Nobody plays like a clock.
                var time = (step + (step % 2 == 1 ? swing : 0)) * stepSeconds + chance.Next() * 0.004f;
                var strength = part.Volume.At((float)step / stepsInBar) * note.Strength * (1 + chance.Next() * 0.08f);
                Add(sound, (int)(time * AudioClip.RATE), dry, left * strength, right * strength);
                Add(sound, (int)(time * AudioClip.RATE), wet, left * strength * part.Room, right * strength * part.Room);
            }
        }
    }

    private float[] Render(Part part, ScoreNote note, Noise chance)
    {
        var held = note.Steps * stepSeconds * 0.95f;
        var sound = new float[(int)(part.Instrument.Length(held) * AudioClip.RATE) + 1];
        part.Instrument.Render(sound, note.Key is { } key ? Notes.ToHertz(key + part.Tune) : null, held, chance);
        return sound;
    }

    /// <summary>What rings beyond the end is heard at the beginning, as it is when the piece goes round.</summary>
    private static void Add(float[] sound, int start, float[] buffer, float left, float right)
    {
        var samples = buffer.Length / 2;
        var at = (start % samples + samples) % samples;
        foreach (var sample in sound)
        {
            buffer[at * 2] += sample * left;
            buffer[at * 2 + 1] += sample * right;
            at = at + 1 < samples ? at + 1 : 0;
        }
    }

    private void AddRoom(float[] dry, float[] wet)
    {
        var walls = new Room(roomSeconds);
        // The first round only fills the room with what the end leaves behind.
        var lead = Math.Min(wet.Length / 2, (int)(roomSeconds * AudioClip.RATE));
        for (var i = wet.Length - lead * 2; i < wet.Length; i += 2)
            walls.Next(wet[i], wet[i + 1]);
        for (var i = 0; i < dry.Length; i += 2)
        {
            var (left, right) = walls.Next(wet[i], wet[i + 1]);
            dry[i] += left;
            dry[i + 1] += right;
        }
    }
}
