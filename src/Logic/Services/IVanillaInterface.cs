namespace Lumo.Logic.Services;

/// <summary>What the framework asks the built-in content about its own progress.</summary>
public interface IVanillaInterface
{
    bool IsEnemyEncountered(IGlobalSaveData saves, NamespaceID enemyID);
    bool DreamIsNightmare(IGlobalSaveData saves);
    void SetDreamIsNightmare(IGlobalSaveData saves, bool value);
}
