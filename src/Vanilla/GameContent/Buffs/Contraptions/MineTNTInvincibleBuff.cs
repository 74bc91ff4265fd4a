/*
 * Takes all its behaviour from BusyBuff under its own name.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Contraptions;

[AutoBuffDefinition(VanillaBuffNames.Contraption.mineTNTInvincible)]
public class MineTNTInvincibleBuff(string nsp, string name) : BusyBuff(nsp, name);
