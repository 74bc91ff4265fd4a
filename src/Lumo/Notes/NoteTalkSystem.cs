namespace Lumo.Notes;

/// <summary>What is said over a letter, far from all levels and maps.</summary>
public sealed class NoteTalkSystem(MainManager main, TalkController talk) : LumoTalkSystem(main, talk)
{
    public override LevelEngine? GetLevel() => null;
    public override IMapInterface? GetMap() => null;
    public override IArchiveInterface? GetArchive() => null;
}
