/*
 * A handler run before a projectile hits turns hostile shots around: the cloud takes over the
 * projectile, pays for it with some health and sets the hit's result to false.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter5;

/// <summary>Shots come back, on the cloud's side.</summary>
[AutoEntityBehaviourDefinition("elastic_cloud/projectile")]
public class ElasticCloud_Projectile : EntityBehaviourDefinition
{
    public const float BOUNCE_DAMAGE = 20;
    private static readonly DamageEffectList noEffects = new();

    public ElasticCloud_Projectile(string nsp, string name) : base(nsp, name) =>
        AddTrigger(VanillaLevelCallbacks.PRE_PROJECTILE_HIT, PreProjectileHitCallback);

    private void PreProjectileHitCallback(VanillaLevelCallbacks.PreProjectileHitParams param, CallbackResult result)
    {
        var (projectile, cloud) = (param.hit.Projectile, param.hit.Other);
        // Anything else returns before the result is touched, so those hits go on unchanged.
        if (!cloud.HasBehaviour(this) || !cloud.IsHostile(projectile))
            return;
        // Only the magnitude is kept: the shot leaves at its old speed, straight along the cloud's
        // facing, whatever angle it came in at.
        projectile.Velocity = cloud.GetFacingDirection() * projectile.Velocity.Magnitude;
        projectile.SetFaction(cloud.GetFaction());
        cloud.TakeDamage(BOUNCE_DAMAGE, noEffects, cloud);
        ElasticCloud.PlayBounceEffect(cloud);
        result.SetFinalValue(false);
    }
}
