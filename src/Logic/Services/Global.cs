namespace Lumo.Logic.Services;

/// <summary>Where the rules find the application's services. Filled once at start-up, read ever after.</summary>
public static class Global
{
    public static IGlobalModels Models { get; set; } = null!;
    public static IGlobalAlmanac Almanac { get; set; } = null!;
    public static IGlobalSaveData Saves { get; set; } = null!;
    public static IGlobalOptions Options { get; set; } = null!;
    public static IGlobalInput Input { get; set; } = null!;
    public static IGlobalLevel Level { get; set; } = null!;
    public static IGlobalMusic Music { get; set; } = null!;
    public static IGlobalGUI GUI { get; set; } = null!;
    public static IGlobalScene Scene { get; set; } = null!;
    public static IGlobalGame Game { get; set; } = null!;
    public static IGlobalLocalization Localization { get; set; } = null!;
    public static IGlobalDebug Debugs { get; set; } = null!;
    public static IGlobalCursors Cursors { get; set; } = null!;
    public static IVanillaInterface VanillaInterface { get; set; } = null!;

    /// <summary>The namespace of the built-in content. Identifier tables read it when they are first touched.</summary>
    public static string BuiltinNamespace => Game.DefaultNamespace;

    public static void Init(GlobalParams param)
    {
        Models = param.models;
        Almanac = param.almanac;
        Saves = param.saveData;
        Options = param.options;
        Input = param.input;
        Level = param.level;
        Music = param.music;
        GUI = param.gui;
        Scene = param.scene;
        Localization = param.localization;
        Debugs = param.debug;
        Cursors = param.cursors;
    }

    public static void InitGame(IGlobalGame game) => Game = game;
    public static void SetVanillaInterface(IVanillaInterface vanillaInterface) => VanillaInterface = vanillaInterface;
}
