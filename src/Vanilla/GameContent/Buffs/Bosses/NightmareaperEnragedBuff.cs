/*
 * Makes its bearer invisible and invincible but leaves its collisions on, since it derives
 * straight from BuffDefinition.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Bosses;

[AutoBuffDefinition(VanillaBuffNames.Boss.nightmareaperEnraged)]
public class NightmareaperEnragedBuff : BuffDefinition
{
    public NightmareaperEnragedBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new BooleanModifier(VanillaEntityProps.INVISIBLE, true, 0));
        AddModifier(new BooleanModifier(EngineEntityProps.INVINCIBLE, true, 0));
    }
}
