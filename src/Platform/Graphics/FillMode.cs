namespace Lumo.Platform.Graphics;

/// <summary>From where a partly shown picture fills up.</summary>
public enum FillMode
{
    FromLeft,
    FromRight,
    FromBottom,
    FromTop,
    /// <summary>Clockwise round the centre, from the top.</summary>
    Radial,
}
