namespace Lumo.Vanilla.GameContent.Enemies;

/// <summary>One touch to the body is enough.</summary>
public abstract class InstakillByDamageBehaviour(string nsp, string name, NamespaceID effect) : EntityBehaviourDefinition(nsp, name)
{
    private readonly DamageEffectList killEffects = new(effect, VanillaDamageEffects.INSTA_KILL);

    public override void PostTakeDamage(DamageOutput result)
    {
        base.PostTakeDamage(result);
        if (result.BodyResult is { } body && body.HasEffect(effect))
            result.Entity.Die(killEffects, body.Source);
    }
}

[AutoEntityBehaviourDefinition("instakill_by_fire")]
public class InstakillByFire(string nsp, string name) : InstakillByDamageBehaviour(nsp, name, VanillaDamageEffects.FIRE);

[AutoEntityBehaviourDefinition("instakill_by_impact")]
public class InstakillByImpact(string nsp, string name) : InstakillByDamageBehaviour(nsp, name, VanillaDamageEffects.IMPACT);

[AutoEntityBehaviourDefinition("instakill_by_wind")]
public class InstakillByWind(string nsp, string name) : EntityBehaviourDefinition(nsp, name), IBeBlownBehaviour
{
    private static readonly DamageEffectList killEffects = new(VanillaDamageEffects.INSTA_KILL);

    public void BeBlown(Entity entity, Entity source) => entity.Die(killEffects, source);
}
