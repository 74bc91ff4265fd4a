/*
 * Gives talks a map as their context, with null for the level and the archive.
 */
namespace Lumo.Maps;

/// <summary>What is said over a map.</summary>
public sealed class MapTalkSystem(MainManager main, TalkController talk, IMapInterface map) : LumoTalkSystem(main, talk)
{
    public override LevelEngine? GetLevel() => null;
    public override IMapInterface? GetMap() => map;
    public override IArchiveInterface? GetArchive() => null;
}
