/*
 * Freezes the bearer's AI and shows a sleeping model; it does not check the time of day itself, so
 * other code must.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Contraptions;

/// <summary>Sleeps through the day.</summary>
[AutoBuffDefinition(VanillaBuffNames.Contraption.nocturnal)]
public class NocturnalBuff : BuffDefinition
{
    public NocturnalBuff(string nsp, string name) : base(nsp, name)
    {
        AddModelInsertion(LogicModelHelper.ANCHOR_CENTER, VanillaModelKeys.nocturnal, VanillaModelID.nocturnal);
        AddModifier(new BooleanModifier(VanillaEntityProps.AI_FROZEN, true, 0));
    }
}
