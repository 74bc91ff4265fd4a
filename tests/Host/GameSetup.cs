using System.Reflection;

namespace Lumo.Host;

/// <summary>
/// What start-up does once in the game. A test project calls <see cref="Start"/> in a module initializer, since a table of identifiers
/// that is touched before would be broken for all tests.
/// </summary>
public static class GameSetup
{
    public const string NAMESPACE = "lumo";

    static GameSetup()
    {
        Global.InitGame(CurrentService.Of<IGlobalGame>());
        Global.Init(new GlobalParams(
            CurrentService.Of<IGlobalModels>(),
            CurrentService.Of<IGlobalAlmanac>(),
            CurrentService.Of<IGlobalSaveData>(),
            CurrentService.Of<IGlobalOptions>(),
            CurrentService.Of<IGlobalInput>(),
            CurrentService.Of<IGlobalLevel>(),
            CurrentService.Of<IGlobalMusic>(),
            CurrentService.Of<IGlobalGUI>(),
            CurrentService.Of<IGlobalScene>(),
            CurrentService.Of<IGlobalLocalization>(),
            CurrentService.Of<IGlobalDebug>(),
            CurrentService.Of<IGlobalCursors>()));
        Global.SetVanillaInterface(CurrentService.Of<IVanillaInterface>());

        Start(NAMESPACE, typeof(LevelEngine).Assembly, typeof(GameSetup).Assembly);
        SerializeHelper.init(NAMESPACE);
        foreach (var type in typeof(Mod).Assembly.GetTypes())
        {
            if (type.IsAssignableTo(typeof(ISerializableLevelComponent)))
                SerializeHelper.RegisterClass(type);
        }
        Log.Written += static (type, message, exception) => TestGame.CurrentOrNone?.NoteLog(type, message, exception);
    }

    /// <summary>
    /// Numbers the properties that these assemblies declare, beside those of the engine. Whoever loads no mod with the framework's classes
    /// names the framework, too.
    /// </summary>
    public static void Start(string nsp, params Assembly[] content)
    {
        foreach (var assembly in content)
            PropertyMapper.InitPropertyMaps(nsp, assembly.GetTypes());
    }
}
