namespace Lumo.Vanilla.GameContent.Buffs.Levels;

[AutoBuffDefinition(VanillaBuffNames.Level.pagodaBranchLevel)]
public class PagodaBranchLevelBuff : BuffDefinition
{
    public PagodaBranchLevelBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(new FloatModifier(LogicLevelProps.SPAWN_POINTS_MUTLIPLIER, NumberOperator.AddMultiple, 2, 0));
}
