using Lumo.Platform.Scenes;
using Lumo.View.Scenes;
using Lumo.View.Widgets;

namespace Lumo.Scenes;

/// <summary>Leads the player from page to page, and owns what lies over all of them.</summary>
public sealed partial class MainSceneController : GameComponent, IGlobalScene
{
    private const string PAGES = "scenes/pages";

    private readonly OrderedDictionary<MainScenePageType, ScenePage> pages = [];
    private MainScenePageType currentPage;

    public MainSceneUI ui = null!;
    public SplashController? splash;
    public TitlescreenController? titlescreen;
    public KeybindingController keybinding = null!;
    public CreditsController credits = null!;
    public AchievementHintController achievementHint = null!;
    public PopupController popup = null!;
    public PortalController portal = null!;
    public ChapterTransitionController chapterTransition = null!;
    public FPSDisplayer fpsDisplayer = null!;
    public InputNameDialogController inputNameDialog = null!;
    public DeleteUserDialogController deleteUserDialog = null!;

    // Only there after LoadPages.
    public MainmenuController? mainmenu { get; private set; }
    public NoteController? note { get; private set; }
    public MapController? map { get; private set; }
    public AlmanacController? almanac { get; private set; }
    public StoreController? store { get; private set; }
    public ArchiveController? archive { get; private set; }
    public AddonsController? addons { get; private set; }
    public MusicRoomController? musicRoom { get; private set; }
    public ArcadeController? arcade { get; private set; }

    /// <summary>The page that was shown last; none after all were hidden.</summary>
    public MainScenePageType CurrentPage => currentPage;

    /// <summary>To be called once the game is ready, and with it the player's layout.</summary>
    public void Init()
    {
        achievementHint.Object.Active = true;
        foreach (var limiter in Object.GetAllInChildren<CameraLimiter>())
            limiter.UpdateCamera();
    }

    /// <summary>Makes the pages that the player reaches from the title screen, which need not wait for them.</summary>
    public async Task LoadPages()
    {
        var templates = Main.Program.Content!.Templates;
        // Reading them takes longest, and needs nothing of the scene.
        await Task.Run(() => templates.Find(PAGES));
        var rooms = templates.Create(PAGES, Object);
        mainmenu = Add(MainScenePageType.Mainmenu, rooms.GetInChildren<MainmenuController>(true));
        note = Add(MainScenePageType.Note, rooms.GetInChildren<NoteController>(true));
        map = Add(MainScenePageType.Map, rooms.GetInChildren<MapController>(true));
        almanac = Add(MainScenePageType.Almanac, rooms.GetInChildren<AlmanacController>(true));
        store = Add(MainScenePageType.Store, rooms.GetInChildren<StoreController>(true));
        archive = Add(MainScenePageType.Archive, rooms.GetInChildren<ArchiveController>(true));
        addons = Add(MainScenePageType.Addons, rooms.GetInChildren<AddonsController>(true));
        musicRoom = Add(MainScenePageType.MusicRoom, rooms.GetInChildren<MusicRoomController>(true));
        arcade = Add(MainScenePageType.Arcade, rooms.GetInChildren<ArcadeController>(true));
    }

    /// <summary>Shows a page and hides all others.</summary>
    public void DisplayPage(MainScenePageType type)
    {
        foreach (var (key, page) in pages)
        {
            if (key == type)
                page.Display();
            else
                page.Hide();
        }
        currentPage = type;
    }

    public void HidePages()
    {
        foreach (var (_, page) in pages)
            page.Hide();
        currentPage = MainScenePageType.None;
    }

    public void DisplayMainmenu() => DisplayPage(MainScenePageType.Mainmenu);
    public void DisplayTitlescreen() => DisplayPage(MainScenePageType.Titlescreen);

    public void DisplayMainmenuToBasement()
    {
        DisplayMainmenu();
        mainmenu?.SetViewToBasement();
    }

    public void DisplayMap(NamespaceID mapId)
    {
        DisplayPage(MainScenePageType.Map);
        map?.SetMap(mapId);
    }

    public void DisplayNote(NamespaceID id, string buttonText)
    {
        DisplayPage(MainScenePageType.Note);
        if (note is null)
            return;
        Unawaited.Do(() => note.SetNote(id));
        note.SetButtonText(buttonText);
    }

    public void DisplayAlmanac(Action? onReturn) => DisplayPage(MainScenePageType.Almanac, onReturn);

    public void DisplayStore(Action? onReturn, bool showTalk)
    {
        DisplayPage(MainScenePageType.Store, onReturn);
        if (showTalk && store is not null)
            Unawaited.Do(store.CheckStartTalks);
    }

    public void DisplayArchive(Action? onReturn) => DisplayPage(MainScenePageType.Archive, onReturn);
    public void DisplayAddons(Action? onReturn) => DisplayPage(MainScenePageType.Addons, onReturn);
    public void DisplayMusicRoom(Action? onReturn) => DisplayPage(MainScenePageType.MusicRoom, onReturn);
    public void DisplayArcade(Action? onReturn) => DisplayPage(MainScenePageType.Arcade, onReturn);
    public void DisplayArcadeMinigames() => arcade?.DisplayMinigames();
    public void DisplayArcadePuzzles() => arcade?.DisplayPuzzles();
    public void DisplayEnemyAlmanac(NamespaceID enemyID) => almanac?.OpenEnemyAlmanac(enemyID);

    public Task DisplayChapterTransitionAsync(NamespaceID id, bool end)
    {
        HidePages();
        return chapterTransition.DisplayAsync(id, end);
    }

    public void HideChapterTransition() => chapterTransition.Hide();

    public async Task GotoLevelSceneAsync()
    {
        await Main.LevelManager.GotoLevelSceneAsync();
        HidePages();
    }

    public Task ExitLevelSceneAsync() => Main.LevelManager.ExitLevelSceneAsync();
    public void ShowKeybinding() => keybinding.Display();
    public void ShowCredits() => credits.Display();

    /// <summary>Back from a level: to where the player goes on, which before the prologue is the main menu.</summary>
    public void GotoMapOrMainmenu()
    {
        if (!Main.SaveManager.IsLevelCleared(VanillaStageID.prologue))
            DisplayMainmenu();
        else
            DisplayMap(Main.SaveManager.GetLastMapID() ?? Main.ResourceManager.GetFirstMapID());
    }

    public void GotoMainmenu() => DisplayMainmenu();
    public void GotoMap(NamespaceID mapID) => DisplayMap(mapID);
    public void GotoStore(Action? backAction, bool showTalks) => DisplayStore(backAction, showTalks);
    public Task GotoLevelRoutine() => GotoLevelSceneAsync();
    public Task GotoChapterTransitionRoutine(NamespaceID chapterID, bool end) => DisplayChapterTransitionAsync(chapterID, end);

    /// <summary>Whether something that the options opened lies over everything: the keys, or the credits.</summary>
    public bool HasPanel() => keybinding.Object.Active || credits.Object.Active;
    public void OpenCreditsPanel() => ShowCredits();
    public void OpenKeybindingPanel() => ShowKeybinding();

    protected override void OnCreate()
    {
        portal.OnFadeFinished += OnPortalFadeFinished;
        ui.OnDebugIconClick += OnDebugIconClick;
        Add(MainScenePageType.Splash, splash);
        Add(MainScenePageType.Titlescreen, titlescreen);
    }

    private T? Add<T>(MainScenePageType type, T? page) where T : ScenePage
    {
        if (page is not null)
            pages.Add(type, page);
        return page;
    }

    // Whoever opens a page hears of the way back once.
    private void DisplayPage(MainScenePageType type, Action? onReturn)
    {
        DisplayPage(type);
        if (onReturn is not null && pages.GetValueOrDefault(type) is MainScenePage page)
            page.OnReturnClick += onReturn;
    }
}
