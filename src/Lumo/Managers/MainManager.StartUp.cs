using System.Diagnostics;
using System.Runtime.InteropServices;
using Lumo.Collision;
using Lumo.Platform.Languages;

namespace Lumo.Managers;

// From nothing to a game that can be played. Each step builds on those before it.
public sealed partial class MainManager
{
    public async Task Initialize()
    {
        var start = Stopwatch.GetTimestamp();
        Time("game settings", InitGameSettings);
        Time("save format", InitSerializable);
        LogInformations();
        await LoadManagersInit();
        Time("mods after the start", ModManager.PostGameInit);
        initialized = true;
        scene?.Init();
        LogTime("the start", start);
    }

    private void InitGameSettings()
    {
        TaskScheduler.UnobservedTaskException += static (_, failed) =>
        {
            foreach (var failure in failed.Exception.Flatten().InnerExceptions)
                Log.LogException(failure);
        };
        Global.InitGame(Game);
        ModelFactories.SetFactory(new ModelFactory(ResourceManager));
        PropertyMapper.InitPropertyMaps(BuiltinNamespace, typeof(LevelEngine).Assembly.GetTypes());
        Global.Init(new GlobalParams(
            new GlobalModels(this),
            new GlobalAlmanac(this),
            SaveManager,
            OptionsManager,
            InputManager,
            LevelManager,
            MusicManager,
            new GlobalGUI(this),
            scene ?? MissingService.Of<IGlobalScene>(),
            LanguageManager,
            DebugManager,
            CursorManager));
    }

    private void InitSerializable()
    {
        SerializeHelper.init(BuiltinNamespace);
        SaveManager.RegisterClasses();
        SavedModels.RegisterClasses();
        SavedLevels.RegisterClasses();
        SerializeHelper.RegisterClass<SponsorInfos>();
        SerializeHelper.RegisterClass<SponsorSaveItem>();
        SerializeHelper.RegisterClass<SponsorPlanSaveItem>();
        SerializeHelper.RegisterClass<SerializableKorvexCollisionSystem>();
        SerializeHelper.RegisterClass<SerializableKorvexCollisionEntity>();
        SerializeHelper.RegisterClass<SerializableKorvexEntityCollider>();
    }

    private void LogInformations() => Log.LogMessage($"""
        游戏已启动。
        应用程序信息：
        platform: {RuntimeInformation.OSDescription}
        version: {Program.Version}
        systemLanguage: {SystemLanguage.Find()}
        """);

    private async Task LoadManagersInit()
    {
        GraphicsManager.Init();
        InputManager.InitKeys();
        OptionsManager.InitOptions();
        await Time("catalogue", () => ModManager.LoadModInfos(Game));
        // Both wait for other threads most of the time.
        var documents = Time("content documents", ResourceManager.Init);
        await Time("languages", LoadLanguages);
        await documents;
        Time("definitions", () => ModManager.InitModLogics(Game));
        Time("mods into the game", () => ModManager.LoadModLogics(Game));
        Time("definitions find each other", () => ModManager.PostReloadMods(Game));
        Time("options", OptionsManager.LoadOptions);
        Time("profile", SaveManager.Load);
        Time("words of the console", DebugManager.LoadCommandParameterSuggestions);
    }

    private async Task LoadLanguages()
    {
        var builtinPack = ResourceManager.LoadModResource<byte[]>(BuiltinNamespace, LanguageFiles.KEY);
        LanguageManager.LoadBuiltin = () => builtinPack;
        await LanguageManager.InitLanguagePacks();
        // Nobody keeps it. It is made again when somebody wants it.
        LanguageManager.LoadBuiltin = () => ResourceManager.LoadModResource<byte[]>(BuiltinNamespace, LanguageFiles.KEY);
    }

    private static void Time(string phase, Action action)
    {
        var start = Stopwatch.GetTimestamp();
        action();
        LogTime(phase, start);
    }

    private static async Task Time(string phase, Func<Task> action)
    {
        var start = Stopwatch.GetTimestamp();
        await action();
        LogTime(phase, start);
    }

    private static void LogTime(string phase, long start) =>
        Log.LogMessage($"{Stopwatch.GetElapsedTime(start).TotalMilliseconds,6:0} ms: {phase}");
}
