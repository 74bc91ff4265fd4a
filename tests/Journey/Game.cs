using System.Diagnostics;
using Lumo.Loader;
using Lumo.Platform.Art;
using Lumo.Platform.Graphics;
using Lumo.Platform.Loop;
using Lumo.Platform.Rendering;

namespace Lumo.Journey.Tests;

/// <summary>The program as players start it, with nothing of theirs on the disk. Only its window is missing, and its clock runs as fast as it can.</summary>
internal sealed class Game : IDisposable
{
    /// <summary>Just enough for a tick of the rules in each.</summary>
    private const float FRAME = 1.001f / 30;
    private const float PLAIN = 0.1f;
    private const float SHARP = 1.2f;

    private readonly string player = Directory.CreateTempSubdirectory("lumo").FullName;
    private readonly ArtSource drawings;
    private readonly Task<ArtLibrary> art;
    private readonly LandingSceneController landing;
    private readonly List<string> complaints = [];

    public Game()
    {
        Log.Written += Note;
        var content = ContentFolder.Find();
        drawings = new ArtSource(Path.Combine(content, "art"));
        // Nobody sees the pictures as long as all goes well.
        art = ArtLibrary.LoadAsync(drawings, PLAIN, ArtLibrary.DefaultCache);
        landing = new LandingSceneController(content, player, drawings, art, LandingSceneController.ReadTexts(content), new GameProgram { Loop = Loop });
        Loop.Tree.AddRoot(LandingSceneController.CreateScene(content, () => 1)).Add(landing);
    }

    public GameLoop Loop { get; } = new(new SceneTree(), InputState.Current);

    /// <summary>Seconds that went by in the game.</summary>
    public float Time { get; private set; }

    /// <summary>Whether the player chose to read English.</summary>
    public bool IsEnglish { get; set; }

    /// <summary>What the game itself found wrong.</summary>
    public string[] Complaints
    {
        get
        {
            lock (complaints)
                return landing.Failure is { } failure ? [failure.ToString(), .. complaints] : [.. complaints];
        }
    }

    public void Step()
    {
        Loop.Step(FRAME);
        Time += FRAME;
    }

    /// <summary>What a player would see now.</summary>
    public Picture Photograph()
    {
        using var context = SdlGraphicsContext.CreateOffscreen(Camera.ScreenSize.X, Camera.ScreenSize.Y);
        using var device = new GraphicsDevice(context);
        using var renderer = new SceneRenderer(device);
        var pictures = art.GetAwaiter().GetResult();
        pictures.Upload(device);
        pictures.Replace(pictures.DrawAnewAsync(SHARP).GetAwaiter().GetResult());
        return Loop.Photograph(renderer);
    }

    public void Dispose()
    {
        foreach (var scene in Loop.Tree.Roots.ToArray())
            scene.DestroyNow();
        Log.Written -= Note;
        Directory.Delete(player, true);
    }

    private void Note(LogType type, string message, Exception? exception)
    {
        if (type is not (LogType.Error or LogType.Exception))
            return;
        lock (complaints)
            complaints.Add(exception?.ToString() ?? message);
    }
}
