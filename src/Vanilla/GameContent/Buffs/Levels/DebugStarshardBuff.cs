/*
 * Adds five starshards to the level on each update for as long as the buff stays.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Levels;

[AutoBuffDefinition(VanillaBuffNames.Level.debugStarshard)]
public class DebugStarshardBuff(string nsp, string name) : BuffDefinition(nsp, name)
{
    private const int STARSHARDS = 5;

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        buff.Level.AddStarshardCount(STARSHARDS);
    }
}
