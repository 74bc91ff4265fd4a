/*
 * Makes its bearer invincible and replaces its grid layers with an empty set, so it claims no
 * layer while the buff lasts.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Contraptions;

[AutoBuffDefinition(VanillaBuffNames.Contraption.devourerInvincible)]
public class DevourerInvincibleBuff : BuffDefinition
{
    public DevourerInvincibleBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new BooleanModifier(EngineEntityProps.INVINCIBLE, true, 0));
        AddModifier(new NamespaceIDArrayModifier(LogicEntityProps.GRID_LAYERS, SetOperator.Set, [], 0));
    }
}
