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
