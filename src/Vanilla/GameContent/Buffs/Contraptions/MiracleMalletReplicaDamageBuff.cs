/*
 * Raises damage through AddMultiple, where 0.15 is a bonus and not a factor that would cut it.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Contraptions;

[AutoBuffDefinition(VanillaBuffNames.Contraption.miracleMalletReplicaDamage)]
public class MiracleMalletReplicaDamageBuff : BuffDefinition
{
    public MiracleMalletReplicaDamageBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(new FloatModifier(VanillaEntityProps.DAMAGE, NumberOperator.AddMultiple, 0.15f, 0));
}
