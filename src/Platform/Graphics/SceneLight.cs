namespace Lumo.Platform.Graphics;

/// <summary>The light that lit pictures are drawn in.</summary>
public record struct SceneLight(Color Global, Color Background)
{
    /// <summary>Everything in its own colours.</summary>
    public static readonly SceneLight Day = new(Color.White, Color.White);

    /// <summary>The light of the lamps, drawn as seen through the camera; null without lamps.</summary>
    public Texture? Lamps { get; set; }

    /// <summary>How bright a lamp can make a colour: 1 for as drawn.</summary>
    public float Brightest { get; set; } = 1;

    public readonly bool IsDay => Lamps is null && Global == Color.White && Background == Color.White;
}
