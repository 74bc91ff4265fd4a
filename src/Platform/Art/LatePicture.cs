using Lumo.Platform.Graphics;

namespace Lumo.Platform.Art;

/// <summary>A large picture, which is drawn when somebody wants it or has time for it, and then kept.</summary>
internal sealed class LatePicture(ArtSource source, ArtCache? kept, string name, int index, float scale, float grid)
{
    // Whoever wants it while it is being drawn waits for that.
    private readonly Lock drawing = new();

    public Picture Load()
    {
        lock (drawing)
            return kept?.LoadLarge(name, index) ?? Draw();
    }

    public void Prepare()
    {
        lock (drawing)
        {
            if (kept is not null && !kept.HasLarge(name, index))
                Draw();
        }
    }

    private Picture Draw()
    {
        var sketches = Drawing.Sketch(source, name, scale, grid);
        var picture = sketches[index].Ink();
        foreach (var sketch in sketches)
            sketch.Dispose();
        kept?.SaveLarge(name, index, picture);
        return picture;
    }
}
