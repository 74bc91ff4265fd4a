namespace Lumo.Archives;

/// <summary>What is told again, with nothing at stake.</summary>
public sealed class ArchiveTalkSystem(MainManager main, TalkController talk, IArchiveInterface archive) : LumoTalkSystem(main, talk)
{
    public override LevelEngine? GetLevel() => null;
    public override IMapInterface? GetMap() => null;
    public override IArchiveInterface? GetArchive() => archive;
}
