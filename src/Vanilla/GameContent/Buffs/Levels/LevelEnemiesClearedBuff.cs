namespace Lumo.Vanilla.GameContent.Buffs.Levels;

/// <summary>Nobody is left to fight, though the level goes on.</summary>
[AutoBuffDefinition("level_enemies_cleared")]
public class LevelEnemiesClearedBuff : BuffDefinition
{
    public LevelEnemiesClearedBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new BooleanModifier(LogicStageProps.NO_ENERGY, true, 0));
        AddModifier(new BooleanModifier(LogicLevelProps.ALL_ENEMIES_CLEARED, true, 0));
    }
}
