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

    // A folder for pictures of each place on the way, for whoever wants to look through them.
    private const string ALBUM = "JOURNEY_ALBUM";
    private const float BETWEEN_PICTURES = 0.2f;
    private const float LOOK = 0.7f;

    private readonly string player = Directory.CreateTempSubdirectory("lumo").FullName;
    private readonly Task<ArtLibrary> art;
    private readonly LandingSceneController landing;
    private readonly List<string> complaints = [];
    private readonly string? album = Environment.GetEnvironmentVariable(ALBUM);
    private SdlGraphicsContext? context;
    private GraphicsDevice? device;
    private SceneRenderer? renderer;
    private float pictureTime;
    private int pictures;

    public Game()
    {
        Log.Written += Note;
        var content = ContentFolder.Find();
        var drawings = new ArtSource(Path.Combine(content, "art"));
        if (album is not null)
        {
            Directory.CreateDirectory(album);
            MakeRenderer();
        }
        // Without an album nobody sees the pictures as long as all goes well.
        art = ArtLibrary.LoadAsync(drawings, album is null ? PLAIN : SHARP, ArtLibrary.DefaultCache);
        landing = new LandingSceneController(
            content, player, drawings, art, LandingSceneController.ReadTexts(content), new GameProgram { Loop = Loop, Renderer = renderer });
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
        if (renderer is null)
        {
            MakeRenderer();
            var library = art.GetAwaiter().GetResult();
            library.Upload(device!);
            library.Replace(library.DrawAnewAsync(SHARP).GetAwaiter().GetResult());
        }
        return Loop.Photograph(renderer!);
    }

    /// <summary>Keeps a picture of the place for the album, if there is one.</summary>
    public void Remember()
    {
        if (album is null || Time - pictureTime < BETWEEN_PICTURES)
            return;
        // What fades or glides needs a moment.
        for (var end = Time + LOOK; Time < end;)
            Step();
        pictureTime = Time;
        Photograph().SavePng(Path.Combine(album, $"{++pictures:0000}.png"));
    }

    public void Dispose()
    {
        foreach (var scene in Loop.Tree.Roots.ToArray())
            scene.DestroyNow();
        renderer?.Dispose();
        device?.Dispose();
        context?.Dispose();
        Log.Written -= Note;
        Directory.Delete(player, true);
    }

    private void MakeRenderer()
    {
        context = SdlGraphicsContext.CreateOffscreen(Camera.ScreenSize.X, Camera.ScreenSize.Y);
        device = new GraphicsDevice(context);
        renderer = new SceneRenderer(device);
    }

    private void Note(LogType type, string message, Exception? exception)
    {
        if (type is not (LogType.Error or LogType.Exception))
            return;
        lock (complaints)
            complaints.Add(exception?.ToString() ?? message);
    }
}
