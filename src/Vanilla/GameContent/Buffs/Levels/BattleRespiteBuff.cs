/*
 * Turns on automatic collecting, stops energy, reports the enemies as cleared and blocks pausing;
 * it has no timer of its own, so its end must come from elsewhere.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Levels;

/// <summary>A moment of peace before the boss.</summary>
[AutoBuffDefinition(VanillaBuffNames.Level.battleRespite)]
public class BattleRespiteBuff : BuffDefinition
{
    public BattleRespiteBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new BooleanModifier(LogicStageProps.AUTO_COLLECT_ALL, true, 0));
        AddModifier(new BooleanModifier(LogicStageProps.NO_ENERGY, true, 0));
        AddModifier(new BooleanModifier(LogicLevelProps.ALL_ENEMIES_CLEARED, true, 0));
        AddModifier(new BooleanModifier(LogicLevelProps.PAUSE_DISABLED, true, 0));
    }
}
