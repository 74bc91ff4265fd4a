/*
 * Keeps one ModInfo for each known mod and passes the start-up calls on to the logics attached to
 * them. LoadModInfos has to finish first, because RegisterMod attaches a logic only to an info
 * that is already listed. InitModLogics then lets mods register, and the later steps reach just
 * those infos that have a logic.
 */
namespace Lumo.Modding;

/// <summary>Knows which mods there are, and leads their rules through the start-up.</summary>
public sealed class ModManager(MainManager main) : IModManager
{
    private const string BUILTIN_DISPLAY_NAME = "Vanilla";

    private readonly List<ModInfo> modInfos = [];

    /// <summary>Raised when mods may register. Whoever brings a mod listens before the game starts.</summary>
    public static event Action<IModManager>? OnRegisterMods;

    public MainManager Main { get; } = main;

    public async Task LoadModInfos(GlobalGame game)
    {
        var locator = await Main.Catalogue.Initialize();
        modInfos.Add(new ModInfo(Main.BuiltinNamespace, locator)
        {
            LevelDataVersion = LevelManager.CURRENT_DATA_VERSION,
            DisplayName = BUILTIN_DISPLAY_NAME,
            IsBuiltin = true,
        });
    }

    public void InitModLogics(GlobalGame game)
    {
        // Raised before the loop, so logics that register in a handler get their LateInit in this
        // same call.
        OnRegisterMods?.Invoke(this);
        foreach (var logic in GetLogics())
            logic.LateInit(game);
    }

    public void RegisterMod(IModLogic logic)
    {
        // A logic whose namespace has no info is dropped silently. Registering again under one
        // namespace replaces the earlier logic.
        if (GetModInfo(logic.Namespace) is { } info)
            info.Logic = logic;
    }

    public void LoadModLogics(GlobalGame game)
    {
        foreach (var logic in GetLogics())
            game.AddMod(logic);
    }

    public void PostReloadMods(GlobalGame game)
    {
        foreach (var logic in GetLogics())
            logic.PostReloadMods(game);
    }

    public void PostGameInit()
    {
        foreach (var logic in GetLogics())
            logic.PostGameInit();
    }

    public ModInfo[] GetAllModInfos() => [.. modInfos];
    public ModInfo? GetModInfo(string nsp) => modInfos.Find(info => info.Namespace == nsp);

    /// <summary>The rules of all mods that have registered.</summary>
    public IEnumerable<IModLogic> GetLogics() => modInfos.Select(info => info.Logic).OfType<IModLogic>();
}
