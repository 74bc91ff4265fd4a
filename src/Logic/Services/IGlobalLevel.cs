namespace Lumo.Logic.Services;

/// <summary>The battle that is being played, if any.</summary>
public interface IGlobalLevel
{
    void InitLevel(NamespaceID areaId, NamespaceID stageId, float introDelay = 0, LevelExitTarget exitTarget = LevelExitTarget.MapOrMainmenu);
    LevelEngine? GetLevel();
    bool IsInLevel() => GetLevel() is not null;
}
