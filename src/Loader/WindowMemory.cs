using System.Text.Json;
using Lumo.Logic.Serialization;
using Lumo.Platform.Windows;

namespace Lumo.Loader;

/// <summary>Opens the window as the player left it. Written while the game runs, which may be ended from outside.</summary>
internal sealed class WindowMemory
{
    // Until then the player may still be pulling at it.
    private const float PATIENCE = 1;

    private readonly string path;
    private WindowPlace written;
    private WindowPlace seen;
    private float kept;

    public WindowMemory(string dataFolder)
    {
        path = Path.Combine(dataFolder, "window.json");
        try
        {
            if (File.Exists(path))
                written = JsonSerializer.Deserialize<WindowPlace>(File.ReadAllText(path));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or JsonException)
        {
            Log.LogWarning($"The window's size was not kept: {exception.Message}");
        }
    }

    /// <summary>How it was last.</summary>
    public WindowPlace Place => written;

    /// <summary>To be called in each frame.</summary>
    public void Update(WindowPlace place, float seconds)
    {
        kept = place == seen ? kept + seconds : 0;
        seen = place;
        // What fills the screen has a size to go back to.
        if (place.IsMaximized || place.IsFullScreen)
            place = place with { Width = written.Width, Height = written.Height };
        if (kept < PATIENCE || place == written)
            return;
        written = place;
        SerializeHelper.Write(path, JsonSerializer.Serialize(place));
    }
}
