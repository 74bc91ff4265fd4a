namespace Lumo.Vanilla.GameContent.Buffs.Contraptions;

[AutoBuffDefinition(VanillaBuffNames.Contraption.tntCharged)]
public class TNTChargedBuff : BuffDefinition
{
    public TNTChargedBuff(string nsp, string name) : base(nsp, name) =>
        AddModelInsertion(LogicModelHelper.ANCHOR_CENTER, VanillaModelKeys.staticParticles, VanillaModelID.staticParticles);
}
