using System.Diagnostics;
using Lumo.Catalogue;
using Lumo.Managers;
using Lumo.Modding;
using Lumo.Platform.Art;
using Lumo.Platform.Documents;
using Lumo.Platform.Scenes;
using Lumo.Platform.Sounds;
using Lumo.Platform.Templates;
using Lumo.Platform.Widgets;
using Lumo.Sprites;
using Lumo.View.TitleScreen;

namespace Lumo.Loader;

/// <summary>Keeps the window alive while the game's pictures are made ready, then gives way to the main scene.</summary>
internal sealed class LandingSceneController(
    string content, string dataFolder, ArtSource drawings, Task<ArtLibrary> pictures, IReadOnlyList<IAssetSource> texts, GameProgram program) : Component
{
    private const string LANDING = "scenes/landing";
    private const string MAIN = "scenes/main";
    private const string MENU_MUSIC = "musics/mainmenu";
    private const int LOADING_RATE = 30;

    /// <summary>What kept the game from its main scene.</summary>
    public Exception? Failure { get; private set; }

    /// <summary>The scene, which must do without pictures, and shows which share of them is there.</summary>
    public static SceneObject CreateScene(string content, Func<float> share)
    {
        var scene = new TemplateLibrary(new DocumentFolder(Path.Combine(content, "templates")), new ContentReaders()).Create(LANDING);
        scene.Add(new LoadingBar(scene.Find("bar/fill")!.Get<Image>()!, share));
        return scene;
    }

    /// <summary>Begins to read, on other threads, what needs neither pictures nor a window.</summary>
    public static IAssetSource[] ReadTexts(string content) =>
        [new MetaDocuments(Path.Combine(content, "metas")).Begin(), new LanguageFiles(Path.Combine(content, "languages")).Begin()];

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
            var sounds = new AudioLibrary(content, AudioLibrary.DefaultCache);
            // It is heard first, and nothing takes longer to work out.
            _ = Task.Run(() => sounds.Find($"{MENU_MUSIC}/main"));
            var reading = Task.Run(() => ReadMainScene(sounds));
            await Object.Get<LoadingBar>()!.Seen;
            // So would many frames of a bar.
            program.Loop?.FrameRateLimit = LOADING_RATE;
            var start = Stopwatch.GetTimestamp();
            var art = await pictures;
            var cursors = Task.Run(() => Cursors.Draw(drawings, art.Scale));
            if (program.Device is { } device)
                art.Upload(device);
            LogTime("pictures", ref start);
            var library = await reading;
            var catalogue = new ContentCatalogue(
            [
                .. texts,
                new AudioClips(sounds, MENU_MUSIC),
                new DrawnSprites(drawings, () => art, "title", "ghost"),
                new ModelTemplates(library),
            ]);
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

    private async Task<ContentLibrary> ReadMainScene(AudioLibrary sounds)
    {
        // It needs to know the pictures, but not to see them.
        var library = new ContentLibrary(content, await pictures, sounds);
        library.Readers.AddClasses(typeof(TitlescreenUI).Assembly);
        library.Readers.AddClasses(typeof(MainManager).Assembly);
        library.Templates.Find(MAIN);
        return library;
    }

    private static void LogTime(string phase, ref long start)
    {
        Log.LogMessage($"{Stopwatch.GetElapsedTime(start).TotalMilliseconds,6:0} ms: {phase}");
        start = Stopwatch.GetTimestamp();
    }
}
