using System.Diagnostics;
using Lumo.Catalogue;
using Lumo.Managers;
using Lumo.Modding;
using Lumo.Platform.Art;
using Lumo.Platform.Scenes;
using Lumo.Platform.Sounds;
using Lumo.Platform.Templates;
using Lumo.Platform.Widgets;
using Lumo.Sprites;
using Lumo.View.TitleScreen;

namespace Lumo.Loader;

/// <summary>Keeps the window alive while the game's pictures are made ready, then gives way to the main scene.</summary>
internal sealed class LandingSceneController(
    string content, string dataFolder, ArtSource drawings, Task<ArtLibrary> pictures, GameProgram program) : Component
{
    private const string LANDING = "scenes/landing";
    private const string MAIN = "scenes/main";
    private const string MENU_MUSIC = "musics/mainmenu";
    private const int LOADING_RATE = 10;

    /// <summary>What kept the game from its main scene.</summary>
    public Exception? Failure { get; private set; }

    /// <summary>The scene, which must do without pictures, and shows which share of them is there.</summary>
    public static SceneObject CreateScene(string content, Func<float> share)
    {
        var scene = new TemplateLibrary(new DocumentFolder(Path.Combine(content, "templates")), new ContentReaders()).Create(LANDING);
        scene.Add(new LoadingBar(scene.Find("bar/fill")!.Get<Image>()!, share));
        return scene;
    }

    protected override void OnStart()
    {
        ModManager.OnRegisterMods += BuiltinMod.Register;
        // Waiting for the screen would hold up loading. The player's options follow.
        program.Window?.VerticalSync = false;
        _ = Load();
    }

    private async Task Load()
    {
        try
        {
            await Object.Get<LoadingBar>()!.Seen;
            // So would many frames of a bar.
            program.Loop?.FrameRateLimit = LOADING_RATE;
            var start = Stopwatch.GetTimestamp();
            var sounds = new AudioLibrary(content, AudioLibrary.DefaultCache);
            // It is heard first, and nothing takes longer to work out.
            _ = Task.Run(() => sounds.Find($"{MENU_MUSIC}/main"));
            var art = await pictures;
            var cursors = Task.Run(() => Cursors.Draw(drawings, art.Scale));
            var library = new ContentLibrary(content, art, sounds);
            library.Readers.AddClasses(typeof(TitlescreenUI).Assembly);
            library.Readers.AddClasses(typeof(MainManager).Assembly);
            // Reading needs to know the pictures, but not to see them.
            var reading = Task.Run(() => library.Templates.Find(MAIN));
            if (program.Device is { } device)
                art.Upload(device);
            LogTime("pictures", ref start);
            var catalogue = new ContentCatalogue(
                new MetaDocuments(Path.Combine(content, "metas")),
                new LanguageFiles(Path.Combine(content, "languages")),
                new AudioClips(sounds, MENU_MUSIC),
                new DrawnSprites(drawings, () => art, "title", "ghost"),
                new ModelTemplates(library));
            await reading;
            var main = library.Templates.Create(MAIN);
            var manager = main.Add(new MainManager(catalogue, dataFolder, program with { Content = library }));
            manager.ResourceManager.DefaultSprite = art.StandIn;
            Tree.AddRoot(main);
            LogTime("the main scene", ref start);
            manager.CursorManager.SetCursors(await cursors);
            art.Replaced += () =>
            {
                manager.CursorManager.SetCursors(Cursors.Draw(drawings, art.Scale));
                manager.CoroutineManager.ToTask(manager.ResourceManager.ShotModelIconsAnew());
            };
            art.Replaced += () => _ = art.PrepareAsync();
            _ = art.PrepareAsync();
            Object.Destroy();
        }
        catch (Exception exception)
        {
            Failure = exception;
            program.Quit();
        }
    }

    private static void LogTime(string phase, ref long start)
    {
        Log.LogMessage($"{Stopwatch.GetElapsedTime(start).TotalMilliseconds,6:0} ms: {phase}");
        start = Stopwatch.GetTimestamp();
    }
}
