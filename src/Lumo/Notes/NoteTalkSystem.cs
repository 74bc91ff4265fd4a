namespace Lumo.Notes;

/// <summary>What is said over a letter, far from all levels and maps.</summary>
public sealed class NoteTalkSystem(TalkController talk) : LumoTalkSystem(talk)
{
    public override LevelEngine? GetLevel() => null;
    public override IMapInterface? GetMap() => null;
    public override IArchiveInterface? GetArchive() => null;
}
