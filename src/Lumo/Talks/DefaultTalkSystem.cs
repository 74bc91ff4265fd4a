namespace Lumo.Talks;

/// <summary>A talk that takes place nowhere in particular.</summary>
public sealed class DefaultTalkSystem(MainManager main, TalkController talk) : LumoTalkSystem(main, talk)
{
    public override LevelEngine? GetLevel() => null;
    public override IMapInterface? GetMap() => null;
    public override IArchiveInterface? GetArchive() => null;
}
