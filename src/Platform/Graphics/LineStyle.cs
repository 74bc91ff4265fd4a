namespace Lumo.Platform.Graphics;

/// <summary>How a line looks from its first point to its last.</summary>
public struct LineStyle()
{
    /// <summary>Width in the space of the points, at the start and at the end.</summary>
    public float StartWidth { get; set; } = 0.1f;
    public float EndWidth { get; set; } = 0.1f;

    /// <summary>Colours along the line; without one the sprite style's tint.</summary>
    public Gradient? Gradient { get; set; }

    /// <summary>A picture stretched along the line; without one it is of a plain colour.</summary>
    public Sprite? Sprite { get; set; }

    public bool RoundEnds { get; set; }
    public bool Closed { get; set; }
}
