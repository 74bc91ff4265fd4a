namespace Lumo.Vanilla.GameContent.Buffs.Effects;

[AutoBuffDefinition(VanillaBuffNames.Effect.breakoutBoardUpgrade)]
public class BreakoutBoardUpgradeBuff : BuffDefinition
{
    public BreakoutBoardUpgradeBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new Vector3Modifier(EngineEntityProps.SIZE, NumberOperator.Add, new Vector3(0, 0, 80), 0));
        AddModifier(new Vector3Modifier(LogicEntityProps.SHADOW_SCALE, NumberOperator.Add, new Vector3(0, 1, 0), 0));
    }
}
