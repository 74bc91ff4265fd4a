namespace Lumo.Logic.Services;

/// <summary>The application's services, handed over together.</summary>
public readonly record struct GlobalParams(
    IGlobalModels models,
    IGlobalAlmanac almanac,
    IGlobalSaveData saveData,
    IGlobalOptions options,
    IGlobalInput input,
    IGlobalLevel level,
    IGlobalMusic music,
    IGlobalGUI gui,
    IGlobalScene scene,
    IGlobalLocalization localization,
    IGlobalDebug debug,
    IGlobalCursors cursors);
