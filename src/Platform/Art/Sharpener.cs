namespace Lumo.Platform.Art;

/// <summary>Shows the pictures in another scale when the window has kept a size for a while that they are too small or too large for.</summary>
public sealed class Sharpener(Task<ArtLibrary> pictures)
{
    private const float SCENE_HEIGHT = 600;
    private const float MOST_ENLARGED = 1.2f;
    private const float PATIENCE = 1;

    private Task<ArtLibrary>? drawing;
    private Vector2Int size;
    private float kept;
    private float wanted;
    private float failed;

    /// <summary>
    /// Every window is served by one of them, so that its pictures mostly wait on the disk. They are for heights of 720, 1080 and 1440
    /// pixels: drawing for more takes gigabytes while the game runs.
    /// </summary>
    public static IReadOnlyList<float> Scales { get; } = [720 / SCENE_HEIGHT, 1080 / SCENE_HEIGHT, 1440 / SCENE_HEIGHT];

    /// <summary>In which scale the pictures are sharp enough for a window of that height.</summary>
    public static float ScaleFor(int height) => Scales.FirstOrDefault(scale => height <= scale * SCENE_HEIGHT * MOST_ENLARGED, Scales[^1]);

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
        wanted = ScaleFor(size.Y);
        // A hidden window has no height.
        if (kept >= PATIENCE && size.Y > 0 && wanted != failed && wanted != art.Scale)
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
