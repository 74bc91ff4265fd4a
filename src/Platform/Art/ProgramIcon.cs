using Lumo.Platform.Graphics;

namespace Lumo.Platform.Art;

/// <summary>The picture by which players find the game among their other programs.</summary>
public static class ProgramIcon
{
    private const string DRAWING = "ui/icon";
    private const float UNITS = 64;

    // Below, there is no room for more than a face.
    private const int DETAILED = 48;

    /// <summary>Drawn for exactly so many pixels a side.</summary>
    public static Picture Draw(ArtSource source, int size) => Drawing.Render(source, DRAWING, size / UNITS)[size < DETAILED ? 0 : 1].Picture;
}
