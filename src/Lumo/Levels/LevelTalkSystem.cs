namespace Lumo.Levels;

/// <summary>What is said in a level.</summary>
public sealed class LevelTalkSystem(MainManager main, TalkController talk, Func<LevelEngine?> getLevel) : LumoTalkSystem(main, talk)
{
    public override LevelEngine? GetLevel() => getLevel();
    public override IMapInterface? GetMap() => null;
    public override IArchiveInterface? GetArchive() => null;
}
