/*
 * Shows a shield model and makes the bearer invincible, with no timer, so it lasts until something
 * else removes it.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Contraptions;

[AutoBuffDefinition(VanillaBuffNames.Contraption.dreamKeyShield)]
public class DreamKeyShieldBuff : BuffDefinition
{
    public DreamKeyShieldBuff(string nsp, string name) : base(nsp, name)
    {
        AddModelInsertion(LogicModelHelper.ANCHOR_CENTER, VanillaModelKeys.dreamKeyShield, VanillaModelID.dreamKeyShield);
        AddModifier(new BooleanModifier(EngineEntityProps.INVINCIBLE, true, 0));
    }
}
