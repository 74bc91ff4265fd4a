namespace Lumo.Logic.Talks;

/// <summary>Where a dialogue takes place: a level, the map or the archive.</summary>
public interface ITalkSystem : IDialogDisplayer, ITalkController
{
    Task StartSection(int section);
    bool IsInArchive() => GetArchive() is not null;
    bool IsInMap() => GetMap() is not null;
    bool IsInLevel() => GetLevel() is not null;
    LevelEngine? GetLevel();
    IMapInterface? GetMap();
    IArchiveInterface? GetArchive();
}
