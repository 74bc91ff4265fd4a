namespace Lumo.Vanilla.GameContent.Buffs.Bosses;

[AutoBuffDefinition(VanillaBuffNames.Boss.dazizFabric)]
public class DazizFabricBuff : UntouchableBuff
{
    private const int LATE = 1000;

    public DazizFabricBuff(string nsp, string name) : base(nsp, name, LATE)
    {
        AddModifier(new Vector3Modifier(EngineEntityProps.VELOCITY_DAMPEN, NumberOperator.Set, Vector3.One, LATE));
        AddModifier(new BooleanModifier(EngineEntityProps.INVINCIBLE, true, 0));
    }
}
