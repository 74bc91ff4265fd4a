/*
 * Makes its bearer invincible, invisible and free of collisions; its name is a literal, not one
 * from VanillaBuffNames.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Bosses;

[AutoBuffDefinition("locked_chest_invincible")]
public class LockedChestInvincibleBuff : UntouchableBuff
{
    public LockedChestInvincibleBuff(string nsp, string name) : base(nsp, name, 0)
    {
        AddModifier(new BooleanModifier(EngineEntityProps.INVINCIBLE, true, 0));
        AddModifier(new BooleanModifier(VanillaEntityProps.INVISIBLE, true, 0));
    }
}
