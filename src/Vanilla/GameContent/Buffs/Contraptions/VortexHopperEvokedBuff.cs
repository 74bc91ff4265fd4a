namespace Lumo.Vanilla.GameContent.Buffs.Contraptions;

[AutoBuffDefinition(VanillaBuffNames.Contraption.vortexHopperEvoked)]
public class VortexHopperEvokedBuff : BuffDefinition
{
    public VortexHopperEvokedBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(new FloatModifier(VanillaEntityProps.RANGE, NumberOperator.Multiply, 3, 0));
}
