/*
 * Calls BlinkBody on each damage result, after the base class has handled it.
 */
namespace Lumo.Vanilla.GameContent.Bosses;

[AutoEntityBehaviourDefinition("boss_common")]
public class BossCommonBehaviour(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    public override void PostTakeDamage(DamageOutput result)
    {
        base.PostTakeDamage(result);
        result.BlinkBody();
    }
}
