namespace Lumo.Vanilla.GameContent.Buffs.Levels;

[AutoBuffDefinition(VanillaBuffNames.Level.greedyVacuum)]
public class GreedyVacuumBuff : BuffDefinition
{
    public GreedyVacuumBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new BooleanModifier(LogicStageProps.AUTO_COLLECT_ENERGY, true, 0));
        AddModifier(new BooleanModifier(LogicStageProps.AUTO_COLLECT_STARSHARD, true, 0));
    }
}
