namespace Lumo.Archives;

/// <summary>What is told again, with nothing at stake.</summary>
public sealed class ArchiveTalkSystem(TalkController talk, IArchiveInterface archive) : LumoTalkSystem(talk)
{
    public override LevelEngine? GetLevel() => null;
    public override IMapInterface? GetMap() => null;
    public override IArchiveInterface? GetArchive() => archive;
}
