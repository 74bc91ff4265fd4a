namespace Lumo.Levels;

/// <summary>What is said in a level.</summary>
public sealed class LevelTalkSystem(TalkController talk, Func<LevelEngine?> getLevel) : LumoTalkSystem(talk)
{
    public override LevelEngine? GetLevel() => getLevel();
    public override IMapInterface? GetMap() => null;
    public override IArchiveInterface? GetArchive() => null;
}
