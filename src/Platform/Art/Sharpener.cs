namespace Lumo.Platform.Art;

/// <summary>Draws the pictures anew when the window has kept a size for a while that they were not made for.</summary>
public sealed class Sharpener(Task<ArtLibrary> pictures)
{
    /// <summary>Scene pixels from the lower edge of the screen to the upper.</summary>
    public const float SceneHeight = 600;

    /// <summary>The scale of a new player's window. Pictures for all other windows are drawn on its grid, so that they are the same whenever the window changes.</summary>
    public const float FirstScale = 720 / SceneHeight;

    // Drawing for more takes gigabytes while the game runs.
    private const float Largest = 2.4f;
    private const float Patience = 1;
    private const float MostEnlarged = 1.2f;
    private const float MostReduced = 0.5f;

    private Task<ArtLibrary>? drawing;
    private Vector2Int size;
    private float kept;
    private float wanted;
    private float failed;

    /// <summary>Between two frames: the window's size, and the seconds since the last time.</summary>
    public void Update(Vector2Int window, float seconds)
    {
        if (!pictures.IsCompletedSuccessfully || pictures.Result is not { IsUploaded: true } art)
            return;
        if (drawing is not null)
        {
            if (drawing.IsCompleted)
                Finish(art);
            return;
        }
        kept = size == window ? kept + seconds : 0;
        size = window;
        wanted = Math.Min(Largest, size.Y / SceneHeight);
        if (kept >= Patience && wanted > 0 && wanted != failed && wanted / art.Scale is > MostEnlarged or < MostReduced)
            drawing = art.DrawAnewAsync(wanted);
    }

    private void Finish(ArtLibrary art)
    {
        if (drawing!.IsCompletedSuccessfully)
        {
            art.Replace(drawing.Result);
            drawing = null;
            // Drawing leaves hundreds of megabytes behind, and a steady game allocates too little to have them cleared away.
            GC.Collect();
        }
        else
        {
            // The old ones are soft, but there.
            failed = wanted;
            Log.LogError($"The pictures could not be drawn for a window of {size.X} x {size.Y}: {drawing.Exception?.InnerException?.Message}");
        }
        drawing = null;
        kept = 0;
    }
}
