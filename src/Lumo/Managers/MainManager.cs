using Lumo.Platform.Scenes;

namespace Lumo.Managers;

/// <summary>Owns everything that the game has once, from its start to its end.</summary>
public sealed partial class MainManager : Component
{
    private bool initialized;

    /// <param name="catalogue">The game's content.</param>
    /// <param name="dataFolder">Where everything of the player is.</param>
    public MainManager(ContentCatalogue catalogue, string dataFolder)
    {
        Catalogue = catalogue;
        Game = new GlobalGame(this);
        ResourceManager = new ResourceManager(this);
        ModManager = new ModManager(this);
        FileManager = new FileManager();
        LanguageManager = new LanguageManager(ResourceManager.GetSpriteReference);
        OptionsManager = new OptionsManager(dataFolder, FileManager, ResourceManager);
        SaveManager = new SaveManager(dataFolder, FileManager, ResourceManager, ModManager.GetLogics);
    }

    /// <summary>The one that runs the game.</summary>
    public static MainManager Instance { get; private set; } = null!;

    /// <summary>The namespace of the game's own content, and of every identifier that names none.</summary>
    public string BuiltinNamespace { get; } = "lumo";

    public ContentCatalogue Catalogue { get; }
    public GlobalGame Game { get; }
    public CoroutineManager CoroutineManager { get; private set; } = null!;
    public ResourceManager ResourceManager { get; }
    public ModManager ModManager { get; }
    public FileManager FileManager { get; }
    public LanguageManager LanguageManager { get; }
    public OptionsManager OptionsManager { get; }
    public SaveManager SaveManager { get; }

    public bool IsMobile() => false;

    public bool UseMobileLayout() => !initialized || Global.Options.GetScreenLayout() switch
    {
        ScreenLayouts.AUTO => IsMobile(),
        var layout => layout == ScreenLayouts.MOBILE,
    };

    protected override void OnCreate()
    {
        if (Instance is { IsDestroyed: false })
            throw new DuplicateInstanceException(Object.Name);
        Instance = this;
        CoroutineManager = Object.Add<CoroutineManager>();
    }
}
