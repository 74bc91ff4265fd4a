namespace Lumo.Talks;

/// <summary>A talk that takes place nowhere in particular.</summary>
public sealed class DefaultTalkSystem(TalkController talk) : LumoTalkSystem(talk)
{
    public override LevelEngine? GetLevel() => null;
    public override IMapInterface? GetMap() => null;
    public override IArchiveInterface? GetArchive() => null;
}
