namespace Lumo.Logic.Services;

/// <summary>How the application drives a mod.</summary>
public interface IModLogic
{
    string Namespace { get; }
    void Init(IGlobalGame game);
    void LateInit(IGlobalGame game);
    void PostReloadMods(IGlobalGame game);
    void PostGameInit();
    ITrigger[] GetTriggers();
    Definition[] GetDefinitions();
    ModSaveData CreateSaveData();
    ModSaveData LoadSaveData(string json);
    void PostAllSaveDataLoaded();
}
