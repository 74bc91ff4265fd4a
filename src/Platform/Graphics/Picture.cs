using SkiaSharp;

namespace Lumo.Platform.Graphics;

/// <summary>Pixels in memory: red, green, blue, alpha, a byte each, the top row first, the colours multiplied by alpha.</summary>
public sealed class Picture
{
    public Picture(int width, int height) : this(width, height, new byte[width * height * 4])
    {
    }

    public Picture(int width, int height, byte[] pixels)
    {
        ArgumentOutOfRangeException.ThrowIfNotEqual(pixels.Length, width * height * 4);
        Width = width;
        Height = height;
        Pixels = pixels;
    }

    public int Width { get; }
    public int Height { get; }
    public byte[] Pixels { get; }

    /// <summary>The colour at a place counted from the upper left, alpha taken out again.</summary>
    public Color this[int x, int y]
    {
        get
        {
            var p = Pixels.AsSpan((y * Width + x) * 4, 4);
            var alpha = p[3] / 255f;
            return alpha == 0 ? Color.Clear : new(p[0] / 255f / alpha, p[1] / 255f / alpha, p[2] / 255f / alpha, alpha);
        }
    }

    public static SKImageInfo Format(int width, int height) => new(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);

    /// <summary>The widest and highest picture that is read. A small file could otherwise fill the memory.</summary>
    public const int MOST_SIDE = 4096;

    /// <summary>Reads PNG, JPEG or WebP; null when the bytes hold no picture, or one that is too large.</summary>
    public static Picture? Decode(ReadOnlySpan<byte> file)
    {
        using var data = SKData.CreateCopy(file);
        using var codec = SKCodec.Create(data);
        if (codec is null || codec.Info.Width > MOST_SIDE || codec.Info.Height > MOST_SIDE)
            return null;
        var picture = new Picture(codec.Info.Width, codec.Info.Height);
        var result = picture.Draw((info, pixels) => codec.GetPixels(info, pixels));
        return result is SKCodecResult.Success or SKCodecResult.IncompleteInput ? picture : null;
    }

    public byte[] EncodePng() => Draw((info, pixels) =>
    {
        using var pixmap = new SKPixmap(info, pixels);
        // Light compression: it is several times faster, and the files stay small enough.
        using var data = pixmap.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.Sub, 3))
            ?? throw new InvalidOperationException($"A picture of {Width} x {Height} cannot be written as PNG");
        return data.ToArray();
    });

    public void SavePng(string path)
    {
        if (Path.GetDirectoryName(Path.GetFullPath(path)) is { } folder)
            Directory.CreateDirectory(folder);
        File.WriteAllBytes(path, EncodePng());
    }

    /// <summary>Draws on the pixels with a canvas.</summary>
    public void Paint(Action<SKCanvas> paint) => Draw((info, pixels) =>
    {
        using var surface = SKSurface.Create(info, pixels, info.RowBytes);
        paint(surface.Canvas);
        surface.Canvas.Flush();
        return true;
    });

    private unsafe T Draw<T>(Func<SKImageInfo, nint, T> work)
    {
        fixed (byte* pixels = Pixels)
            return work(Format(Width, Height), (nint)pixels);
    }
}
