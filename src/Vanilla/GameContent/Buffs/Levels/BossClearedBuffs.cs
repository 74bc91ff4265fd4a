/*
 * Holds the buffs that mark a level's fight as over. The two boss buffs differ only in the length
 * they pass to LevelClearedBuff, which does the timing. LevelEnemiesClearedBuff is a plain set of
 * modifiers without a timer.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Levels;

/// <summary>Lets the giant fall in peace.</summary>
[AutoBuffDefinition(VanillaBuffNames.Level.theGiantCleared)]
public class TheGiantClearedBuff(string nsp, string name) : LevelClearedBuff(nsp, name, PROP_TIMEOUT, MAX_TIMEOUT)
{
    public const int MAX_TIMEOUT = 150;

    public static readonly VanillaBuffPropertyMeta<int> PROP_TIMEOUT = new("Timeout");
}

/// <summary>A dragon takes longer.</summary>
[AutoBuffDefinition("red_dragon_cleared")]
public class RedDragonClearedBuff(string nsp, string name) : LevelClearedBuff(nsp, name, PROP_TIMEOUT, MAX_TIMEOUT)
{
    /// <summary>
    /// More than three times the giant's 150.
    /// </summary>
    public const int MAX_TIMEOUT = 480;

    public static readonly VanillaBuffPropertyMeta<int> PROP_TIMEOUT = new("Timeout");
}

/// <summary>Nobody is left to fight, though the level goes on.</summary>
[AutoBuffDefinition("level_enemies_cleared")]
public class LevelEnemiesClearedBuff : BuffDefinition
{
    public LevelEnemiesClearedBuff(string nsp, string name) : base(nsp, name)
    {
        // Sets the same two properties as BattleRespiteBuff, but leaves collecting and pausing
        // alone.
        AddModifier(new BooleanModifier(LogicStageProps.NO_ENERGY, true, 0));
        AddModifier(new BooleanModifier(LogicLevelProps.ALL_ENEMIES_CLEARED, true, 0));
    }
}
