using Lumo.Platform.Graphics;
using Lumo.Platform.Sounds;
using SkiaSharp;

namespace Lumo.Look;

/// <summary>Sounds as pictures: the wave above, below it which pitches sound when, with the figures that tell whether they fit in.</summary>
internal static class SoundSheet
{
    private const int WIDTH = 380;
    private const int WAVE_HEIGHT = 50;
    private const int PITCH_HEIGHT = 110;
    private const int GAP = 10;
    private const int SIZE = 2048;

    public static Picture Draw(string[] arguments)
    {
        var library = new AudioLibrary(Content.Folder, null);
        if (arguments[0] == "musics")
        {
            Console.WriteLine("seconds until it repeats, loudness on the whole, and tunes against the rest, on the main track and the sub track");
            foreach (var music in library.Names().Where(n => n.StartsWith("musics/", StringComparison.Ordinal)).Order(StringComparer.Ordinal))
                Weigh(library, music);
        }
        var clips = library.Names()
            .Where(n => (n + "/").StartsWith(arguments[0] + "/", StringComparison.Ordinal) || n.StartsWith(arguments[0] + "_", StringComparison.Ordinal))
            .SelectMany(n => n.StartsWith("musics/", StringComparison.Ordinal)
                ? [library.Find(n + "/main"), library.Find(n + "/sub")]
                : new[] { library.Find(n) })
            .OfType<AudioClip>().ToList();
        if (clips.Count == 0)
            throw new IOException($"There is no sound {arguments[0]}; they are named like sounds/shot");
        var columns = clips[0].Length > 20 ? 1 : Math.Min(4, clips.Count);
        var width = columns == 1 ? 1500 : WIDTH;
        var (stepX, stepY) = (width + GAP, WAVE_HEIGHT + PITCH_HEIGHT + 16 + GAP);
        var sheet = new Picture(GAP + columns * stepX, GAP + (clips.Count + columns - 1) / columns * stepY);
        using var font = new SKFont(SKTypeface.Default, 12);
        sheet.Paint(canvas =>
        {
            canvas.Clear(new(24, 26, 34));
            for (var i = 0; i < clips.Count; i++)
                Draw(canvas, font, clips[i], GAP + i % columns * stepX, GAP + i / columns * stepY, width);
        });
        return sheet;
    }

    private static void Weigh(AudioLibrary library, string music)
    {
        var (main, sub) = (library.Find(music + "/main")!, library.Find(music + "/sub"));
        var tunes = library.WeighTunes(music);
        Console.WriteLine(FormattableString.Invariant(
            $"{music[7..],-18}{main.Length,6:0} s   {main.MeanLoudness,5:0.0} {sub?.MeanLoudness,5:0.0} dB   {tunes.Main,5:0.0} {tunes.Sub,5:0.0} dB"));
    }

    private static void Draw(SKCanvas canvas, SKFont font, AudioClip clip, int left, int top, int width)
    {
        var samples = new float[clip.Samples];
        for (var i = 0; i < samples.Length; i++)
            samples[i] = (clip.Data[i * clip.Channels] + clip.Data[(i + 1) * clip.Channels - 1]) / 65536f;
        var peak = clip.Data.Max(s => Math.Abs((int)s)) / 32768f;
        // The jump where the clip meets silence, or itself when it goes round.
        var seam = Math.Abs(samples[0] - samples[^1]);
        var text = FormattableString.Invariant(
            $"{clip.Name[(clip.Name.IndexOf('/') + 1)..]}  {clip.Length:0.00} s  peak {peak:0.00}  loud {clip.Loudness:0.0} dB  seam {seam:0.000}");
        Console.WriteLine(text);
        using var paint = new SKPaint { Color = SKColors.White, IsAntialias = true };
        canvas.DrawText(text, left, top + 12, SKTextAlign.Left, font, paint);
        top += 16;
        paint.Color = new(120, 220, 160);
        for (var x = 0; x < width; x++)
        {
            var part = samples.AsSpan((int)((long)x * samples.Length / width)..Math.Min(samples.Length, (int)((long)(x + 1) * samples.Length / width) + 1));
            var (low, high) = (1f, -1f);
            foreach (var sample in part)
                (low, high) = (Math.Min(low, sample), Math.Max(high, sample));
            canvas.DrawLine(left + x, top + (1 - high) * WAVE_HEIGHT / 2, left + x, top + (1 - low) * WAVE_HEIGHT / 2 + 1, paint);
        }
        top += WAVE_HEIGHT;
        var real = new double[SIZE];
        var other = new double[SIZE];
        for (var x = 0; x < width; x++)
        {
            var start = (int)((long)x * samples.Length / width) - SIZE / 2;
            for (var i = 0; i < SIZE; i++)
            {
                real[i] = (uint)(start + i) < samples.Length ? samples[start + i] * (0.5 - 0.5 * Math.Cos(i * Math.Tau / SIZE)) : 0;
                other[i] = 0;
            }
            Transform(real, other);
            for (var y = 0; y < PITCH_HEIGHT; y++)
            {
                // From 40 to 16000 hertz, each octave as high as the next.
                var bin = (int)(40 * Math.Pow(400, 1 - y / (double)PITCH_HEIGHT) * SIZE / AudioClip.RATE);
                var strength = 20 * Math.Log10(Math.Sqrt(real[bin] * real[bin] + other[bin] * other[bin]) / SIZE * 4 + 1e-7);
                var light = (float)Math.Clamp((strength + 75) / 70, 0, 1);
                paint.Color = SKColor.FromHsl(260 - light * 220, 80, light * 70);
                canvas.DrawPoint(left + x, top + y, paint);
            }
        }
    }

    private static void Transform(double[] real, double[] other)
    {
        var n = real.Length;
        for (int i = 1, j = 0; i < n; i++)
        {
            var bit = n >> 1;
            for (; (j & bit) != 0; bit >>= 1)
                j ^= bit;
            j ^= bit;
            if (i < j)
                (real[i], real[j], other[i], other[j]) = (real[j], real[i], other[j], other[i]);
        }
        for (var length = 2; length <= n; length <<= 1)
        {
            for (var k = 0; k < length / 2; k++)
            {
                var (sin, cos) = Math.SinCos(-Math.Tau * k / length);
                for (var i = k; i < n; i += length)
                {
                    var j = i + length / 2;
                    var (r, o) = (real[j] * cos - other[j] * sin, real[j] * sin + other[j] * cos);
                    (real[j], other[j]) = (real[i] - r, other[i] - o);
                    (real[i], other[i]) = (real[i] + r, other[i] + o);
                }
            }
        }
    }
}
