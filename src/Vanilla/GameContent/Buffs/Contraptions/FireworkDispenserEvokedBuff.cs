/*
 * Extends the dispenser's range by 80 and swaps its projectile for the big firework, until the
 * buff is removed from outside.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Contraptions;

[AutoBuffDefinition(VanillaBuffNames.Contraption.fireworkDispenserEvoked)]
public class FireworkDispenserEvokedBuff : BuffDefinition
{
    public FireworkDispenserEvokedBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new FloatModifier(VanillaEntityProps.RANGE, NumberOperator.Add, 80, 0));
        AddModifier(new NamespaceIDModifier(VanillaEntityProps.PROJECTILE_ID, SetOperator.Set, VanillaProjectileID.fireworkBig, 0));
    }
}
