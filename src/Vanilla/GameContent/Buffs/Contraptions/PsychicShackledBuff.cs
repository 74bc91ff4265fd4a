namespace Lumo.Vanilla.GameContent.Buffs.Contraptions;

[AutoBuffDefinition(VanillaBuffNames.Contraption.psychicShackled)]
public class PsychicShackledBuff : BuffDefinition
{
    public PsychicShackledBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new BooleanModifier(VanillaEntityProps.AI_FROZEN, true, 0));
        AddModelInsertion(LogicModelHelper.ANCHOR_CENTER, VanillaModelKeys.psychicShackled, VanillaModelID.shackled);
    }
}
