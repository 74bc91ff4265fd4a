using Lumo.Platform.Art;
using Lumo.Platform.Graphics;
using Lumo.Platform.Windows;

namespace Lumo.Loader;

/// <summary>Gives the window its icon as soon as that is drawn, and holds nobody up.</summary>
internal sealed class WindowIcon(GameWindow window, ArtSource drawings)
{
    // The first is what title bars show.
    private static readonly int[] sizes = [32, 48, 64, 128];

    private Task<Picture[]>? drawing;
    private bool isShown;

    /// <summary>To be called in each frame.</summary>
    public void Update()
    {
        if (isShown)
            return;
        drawing ??= Task.Run(() => Array.ConvertAll(sizes, size => ProgramIcon.Draw(drawings, size)));
        if (!drawing.IsCompleted)
            return;
        isShown = true;
        window.SetIcon(drawing.GetAwaiter().GetResult());
    }
}
