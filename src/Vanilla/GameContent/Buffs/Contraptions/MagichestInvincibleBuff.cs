/*
 * Gets its whole effect from BusyBuff and adds just a name.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Contraptions;

[AutoBuffDefinition(VanillaBuffNames.Contraption.magichestInvincible)]
public class MagichestInvincibleBuff(string nsp, string name) : BusyBuff(nsp, name);
