using Lumo.Catalogue;
using Lumo.Levels;
using Lumo.Localization;
using Lumo.Managers;
using Lumo.Modding;
using Lumo.Platform.Art;
using Lumo.Platform.Input;
using Lumo.Platform.Loop;
using Lumo.Platform.Scenes;
using Lumo.Platform.Sounds;
using Lumo.Platform.Widgets;
using Lumo.Sprites;
using Lumo.View.Blueprints;

namespace Lumo.Playthrough;

/// <summary>
/// The real application in a level, and a hand with a mouse. There is one in a process, as there is one game:
/// <code>
/// var session = LevelSession.Start(loop, drawings, art, folder, new GameProgram { Loop = loop, Content = content });
/// session.Enter(VanillaStageID.prologue);
/// session.Plant(slot: 0, column: 2, lane: 1);
/// </code>
/// </summary>
public sealed class LevelSession
{
    private const float FRAME = 1 / 60f;
    private const int MOST_FRAMES = 60 * 120;

    private readonly GameLoop loop;
    private readonly MainManager main;

    private LevelSession(GameLoop loop, MainManager main) => (this.loop, this.main) = (loop, main);

    public MainManager Main => main;
    public LevelController Controller => main.LevelManager.GetLevelController() ?? throw new InvalidOperationException("No level is played.");
    public bool HasController => main.LevelManager.GetLevelController() is not null;
    public LevelEngine Level => Controller.GetEngine();

    /// <summary>Starts the game with a player who has never played. Without sounds it is silent.</summary>
    public static LevelSession Start(GameLoop loop, ArtSource drawings, ArtLibrary art, string folder, GameProgram program, AudioLibrary? sounds = null)
    {
        ModManager.OnRegisterMods += BuiltinMod.Register;
        IAssetSource[] audio = sounds is null ? [] : [new AudioClips(sounds, "musics/mainmenu")];
        var catalogue = new ContentCatalogue(
        [
            new MetaDocuments(Path.Combine(folder, "metas")),
            new LanguageFiles(Path.Combine(folder, "languages")),
            new ModelTemplates(program.Content!),
            new DrawnSprites(drawings, () => art),
            .. audio,
        ]);
        var scene = program.Content!.Templates.Create("scenes/main");
        // Nobody looks at the way to the title screen.
        if (scene.Get<Scenes.GameEntrance>() is { } entrance)
            scene.Remove(entrance);
        var player = Directory.CreateTempSubdirectory("lumo").FullName;
        AppDomain.CurrentDomain.ProcessExit += (_, _) => Directory.Delete(player, true);
        var main = scene.Add(new MainManager(catalogue, player, program));
        var session = new LevelSession(loop, main);
        loop.Tree.AddRoot(scene);
        main.InputManager.Devices = loop.Input;
        session.Await(main.Initialize);
        session.Await(main.Scene.LoadPages);
        session.Await(() => main.ResourceManager.LoadAllModResourcesMain(new TaskProgress()));
        // Whoever tests levels has heard the stories, and reads the words that stand in the code.
        using (loop.Tree.MainThread.Enter())
        {
            Global.Options.SetSkipAllTalks(true);
            Global.Options.SetLanguage(LanguageManager.SOURCE_LANGUAGE);
        }
        return session;
    }

    public void Enter(NamespaceID stage, NamespaceID? area = null)
    {
        Await(main.LevelManager.GotoLevelSceneAsync);
        using (loop.Tree.MainThread.Enter())
            main.LevelManager.InitLevel(area ?? FindArea(stage), stage);
    }

    // A chapter's stages bear the name of the place where they are played.
    private NamespaceID FindArea(NamespaceID stage)
    {
        var place = new NamespaceID(stage.SpaceName, stage.Path.Split('_')[0]);
        return main.Game.GetAreaDefinition(place) is null ? VanillaAreaID.day : place;
    }

    /// <summary>Enters a stage that gives its blueprints by itself, and waits for the battle.</summary>
    public void EnterBattle(NamespaceID stage, NamespaceID? area = null)
    {
        Enter(stage, area);
        PlayUntil(Controller.IsGameStarted);
        // The cards glide into the screen.
        Play(0.5f);
    }

    public void Leave() => Await(main.LevelManager.ExitLevelSceneAsync);

    /// <summary>The player is on the way out of the level, and is through with the light of the portal and the page behind it after this.</summary>
    public void PlayUntilOutside()
    {
        PlayUntil(() => !HasController);
        Play(3);
        Do(main.Scene.HidePages);
    }

    /// <summary>Leaves nothing behind that would lie over what comes next, and nothing that still fades.</summary>
    public void ClosePages()
    {
        Do(main.Scene.HidePages);
        Play(3);
    }

    /// <summary>As if a button of the game did it: what it leaves to later frames comes back to the game's thread.</summary>
    public void Do(Action action)
    {
        using (loop.Tree.MainThread.Enter())
            action();
    }

    public void Step(float seconds = FRAME) => loop.Step(seconds);

    public void Play(float seconds)
    {
        for (var time = 0f; time < seconds; time += FRAME)
            Step();
    }

    public void PlayUntil(Func<bool> condition)
    {
        for (var frame = 0; !condition(); frame++)
        {
            if (frame == MOST_FRAMES)
                throw new TimeoutException("That never happened.");
            Step();
        }
    }

    /// <summary>Presses and releases a mouse button there, the left one as a rule, in pixels from the lower left.</summary>
    public void Click(Vector2 pixel, int button = 0)
    {
        loop.Input.MoveMouse(pixel);
        Step();
        loop.Input.PressButton(button);
        Step();
        loop.Input.ReleaseButton(button);
        Step();
    }

    public void Click(SceneObject widget) => Click(OnScreen(widget));

    /// <summary>Moves the mouse there, and does nothing else.</summary>
    public void Point(SceneObject widget) => loop.Input.MoveMouse(OnScreen(widget));

    /// <summary>Taps there with a finger.</summary>
    public void Tap(Vector2 pixel)
    {
        loop.Input.PressTouch(0, pixel);
        Step();
        loop.Input.ReleaseTouch(0, pixel);
        Step();
    }

    public void Tap(SceneObject widget) => Tap(OnScreen(widget));

    public void Press(KeyCode key)
    {
        loop.Input.PressKey(key);
        Step();
        loop.Input.ReleaseKey(key);
        Step();
    }

    public void Write(string text)
    {
        loop.Input.TypeText(text);
        Step();
        // Whoever came before the field in that frame sees it in the next one.
        Step();
    }

    public void ClickCard(int slot) => Click(((LevelUIBlueprints)Controller.GetUI().Blueprints).GetCurrentModeBlueprint(slot)!.Object);

    public void ClickCell(int column, int lane) => Click(OnScreen(Level.GetEntityGridPosition(column, lane)));

    public void Plant(int slot, int column, int lane)
    {
        ClickCard(slot);
        ClickCell(column, lane);
    }

    /// <summary>The player is through with a map, and has what one gets there.</summary>
    public void ClearMap(NamespaceID map)
    {
        using (loop.Tree.MainThread.Enter())
        {
            foreach (var place in main.ResourceManager.GetMapMeta(map)!.stages)
                main.SaveManager.Unlock(LogicUnlockID.GetLevelClearUnlock(place.stage));
        }
    }

    public Vector2 OnScreen(Vector3 lawnPosition) => Controller.GetCamera()!.WorldToScreenPoint(Controller.LawnToTrans(lawnPosition));

    private static Vector2 OnScreen(SceneObject widget)
    {
        var box = widget.Get<Box>()!;
        return box.Canvas!.EventCamera!.WorldToScreenPoint(new(box.SceneArea.Center, 0));
    }

    private void Await(Func<Task> begin)
    {
        Task task;
        using (loop.Tree.MainThread.Enter())
            task = begin();
        // Work on other threads takes its time.
        while (!task.IsCompleted)
        {
            Step();
            Thread.Sleep(1);
        }
        task.GetAwaiter().GetResult();
    }
}
