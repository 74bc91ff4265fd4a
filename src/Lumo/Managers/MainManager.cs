using Lumo.Platform.Scenes;
using Lumo.View.Translation;

namespace Lumo.Managers;

/// <summary>Owns everything that the game has once, from its start to its end.</summary>
public sealed partial class MainManager : Component
{
    /// <summary>With what went wrong.</summary>
    public const string SAVING_FAILED = "进度没有保存下来。请看看磁盘是不是满了：\n{0}";
    private const string SAVING_OPTIONS_FAILED = "设置没有保存下来。请看看磁盘是不是满了：\n{0}";
    private const string BACKUP_LOADED = "{0}最新的存档已经损坏，游戏会从之前的一份继续。损坏的存档保留在这里：\n{1}";
    private const string STAY = "留下";
    private const string LEAVE_WITHOUT_SAVING = "不保存并退出";

    private static MainManager? instance;

    private bool initialized;
    private bool hasFocus = true;
    // Told once, until saving works again.
    private bool isSavingBroken;
    private MainSceneController? scene;

    /// <param name="catalogue">The game's content.</param>
    /// <param name="dataFolder">Where everything of the player is.</param>
    /// <param name="program">What the game runs in; nothing where only its rules are wanted.</param>
    public MainManager(ContentCatalogue catalogue, string dataFolder, GameProgram? program = null)
    {
        Program = program ?? new GameProgram();
        DataFolder = dataFolder;
        Catalogue = catalogue;
        Game = new GlobalGame(this);
        ResourceManager = new ResourceManager(this);
        ModManager = new ModManager(this);
        FileManager = new FileManager(Program.Disk);
        OptionsManager = new OptionsManager(dataFolder, FileManager, ResourceManager);
        LanguageManager = new LanguageManager(OptionsManager, ResourceManager.GetSpriteReference)
        {
            DataFolder = dataFolder,
            Disk = FileManager.Disk,
            Resources = ResourceManager,
        };
        Translations.Provider = new LanguageProvider(LanguageManager, OptionsManager);
        SaveManager = new SaveManager(dataFolder, FileManager, ResourceManager, ModManager.GetLogics, Game, LanguageManager);
        ResourceManager.Device = Program.Device;
    }

    /// <summary>The one that runs the game. While that still loads, there is none.</summary>
    public static MainManager Instance => instance!;

    /// <summary>The namespace of the game's own content, and of every identifier that names none.</summary>
    public string BuiltinNamespace { get; } = "lumo";

    public GameProgram Program { get; }

    /// <summary>Where everything of the player is.</summary>
    public string DataFolder { get; }
    public ContentCatalogue Catalogue { get; }
    public GlobalGame Game { get; }
    public CoroutineManager CoroutineManager { get; private set; } = null!;
    public ResourceManager ResourceManager { get; }
    public ModManager ModManager { get; }
    public FileManager FileManager { get; }
    public LanguageManager LanguageManager { get; }
    public OptionsManager OptionsManager { get; }
    public SaveManager SaveManager { get; }
    public SoundManager SoundManager { get; private set; } = null!;
    public MusicManager MusicManager { get; private set; } = null!;
    public InputManager InputManager { get; private set; } = null!;
    public CursorManager CursorManager { get; private set; } = null!;
    public GraphicsManager GraphicsManager { get; private set; } = null!;
    public FontManager FontManager { get; private set; } = null!;
    public ModelManager ModelManager { get; private set; } = null!;
    public SceneLoadingManager SceneManager { get; private set; } = null!;
    public GameUpdater GameUpdater { get; private set; } = null!;
    public TalkManager TalkManager { get; private set; } = null!;
    public LevelManager LevelManager { get; private set; } = null!;
    public AlmanacManager AlmanacManager { get; private set; } = null!;
    public StoreManager StoreManager { get; private set; } = null!;
    public SponsorManager SponsorManager { get; private set; } = null!;
    public ShakeManager ShakeManager { get; private set; } = null!;
    public ResolutionManager ResolutionManager { get; private set; } = null!;
    public DebugManager DebugManager { get; private set; } = null!;
    public PerformanceManager PerformanceManager { get; private set; } = null!;

    /// <summary>The pages and what lies over them. Without a screen nobody may ask for it.</summary>
    public MainSceneController Scene => scene ?? throw new NotSupportedException("The game runs without its main scene.");

    public bool HasScene => scene is not null;

    public bool IsMobile() => false;

    public bool UseMobileLayout() => !initialized || OptionsManager.GetScreenLayout() switch
    {
        ScreenLayouts.AUTO => IsMobile(),
        var layout => layout == ScreenLayouts.MOBILE,
    };

    protected override void OnCreate()
    {
        if (instance is { IsDestroyed: false })
            throw new DuplicateInstanceException(Object.Name);
        instance = this;
        CoroutineManager = Find<CoroutineManager>();
        SoundManager = Find<SoundManager>();
        MusicManager = Find<MusicManager>();
        InputManager = Find<InputManager>();
        CursorManager = Find<CursorManager>();
        GraphicsManager = Find<GraphicsManager>();
        FontManager = Find<FontManager>();
        ModelManager = Find<ModelManager>();
        SceneManager = Find<SceneLoadingManager>();
        GameUpdater = Find<GameUpdater>();
        TalkManager = Find<TalkManager>();
        LevelManager = Find<LevelManager>();
        AlmanacManager = Find<AlmanacManager>();
        StoreManager = Find<StoreManager>();
        SponsorManager = Find<SponsorManager>();
        ShakeManager = Find<ShakeManager>();
        ResolutionManager = Find<ResolutionManager>();
        DebugManager = Find<DebugManager>();
        PerformanceManager = Find<PerformanceManager>();
        scene = Object.GetInChildren<MainSceneController>(true);
        SaveManager.OnAchievementsEarned += achievements => scene?.ShowAchievementEarnTips(achievements);
        SaveManager.OnSavingFailed += problem => scene?.Tell(LanguageManager.GetText(SAVING_FAILED, problem));
        SaveManager.OnBackupLoaded += (user, files) => scene?.Tell(LanguageManager.GetText(BACKUP_LOADED, user, files));
        OptionsManager.OnSavingFailed += TellOptionsLost;
        LanguageManager.OnSavingFailed += TellOptionsLost;
        Program.Loop?.Quitting = SaveAndLeave;
        Program.Window?.SessionEnds += KeepProgress;
    }

    protected override void OnDestroy() => SaveManager.SaveToFile();

    /// <summary>Asks whoever would lose progress that could not be saved whether to go on all the same.</summary>
    /// <param name="problem">What went wrong.</param>
    /// <param name="goOn">The answer that does so.</param>
    public void AskToLoseProgress(string problem, string goOn, Action onGoOn)
    {
        string[] answers = [LanguageManager.GetText(STAY), LanguageManager.GetText(goOn)];
        var before = Scene.ui.AskAgain;
        Scene.ShowDialog(LanguageManager.GetText(LogicStrings.ERROR), LanguageManager.GetText(SAVING_FAILED, problem), answers, answer =>
        {
            if (answer == 1)
                onGoOn();
            else
                before?.Invoke();
        });
        // Whoever closes the window several times says only once that he stays.
        Scene.ui.AskAgain = before;
    }

    private void TellOptionsLost(string problem) => scene?.Tell(LanguageManager.GetText(SAVING_OPTIONS_FAILED, problem));

    // As long as there is a scene to tell of a failure.
    private bool SaveAndLeave()
    {
        if (scene is null || (LevelManager.TrySaveLevel() ?? SaveManager.TrySaveToFile()) is not { } problem)
            return true;
        AskToLoseProgress(problem, LEAVE_WITHOUT_SAVING, Program.Loop!.Quit);
        return false;
    }

    protected override void OnFrame(float deltaTime)
    {
        var hasFocusNow = InputManager.Devices.HasFocus;
        if (hasFocus && !hasFocusNow)
            KeepProgress();
        hasFocus = hasFocusNow;
    }

    /// <summary>Saves all, as the game may end at any time from now on, without another word.</summary>
    public void KeepProgress()
    {
        // Both, even if one fails.
        var level = LevelManager.TrySaveLevel();
        TellOnce(SaveManager.TrySaveToFile() ?? level);
        LumoLogger.Instance?.CloseLogWriter();
    }

    /// <summary>Keeps a battle that goes on from a crash or a power cut, and what the player has earned in it.</summary>
    public void KeepBattle() => Unawaited.Do(async () =>
    {
        var (battle, profile) = (LevelManager.SaveLevelAside(), SaveManager.SaveAside());
        TellOnce(await profile ?? await battle);
    });

    private void TellOnce(string? problem)
    {
        if (problem is not null && !isSavingBroken)
            scene?.Tell(LanguageManager.GetText(SAVING_FAILED, problem));
        isSavingBroken = problem is not null;
    }

    /// <summary>With each tick of the rules.</summary>
    public void UpdateManagerFixed()
    {
    }

    // The scene has those that it sets up.
    private T Find<T>() where T : Component, new() => Object.GetInChildren<T>(true) ?? Object.Add<T>();
}
