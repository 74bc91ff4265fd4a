namespace Lumo.Vanilla.GameContent.Bosses;

[AutoEntityBehaviourDefinition("boss_common")]
public class BossCommonBehaviour(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    public override void PostTakeDamage(DamageOutput result)
    {
        base.PostTakeDamage(result);
        if (result.BodyResult is { Amount: > 0 } body && !body.HasEffect(VanillaDamageEffects.NO_DAMAGE_BLINK))
            body.Entity.DamageBlink();
    }
}
