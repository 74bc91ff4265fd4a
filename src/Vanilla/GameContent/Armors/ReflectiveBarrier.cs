namespace Lumo.Vanilla.GameContent.Armors;

/// <summary>Sends back what it takes.</summary>
[AutoArmorBehaviourDefinition(VanillaArmorBehaviourNames.reflectiveBarrier)]
public class ReflectiveBarrier : FallingShield
{
    private const float BULLET_SPEED = 10;

    public ReflectiveBarrier(string nsp, string name) : base(nsp, name)
    {
        AddTrigger(LevelCallbacks.POST_DESTROY_ARMOR, PostDestroyArmor);
        AddTrigger(VanillaLevelCallbacks.POST_PROJECTILE_HIT, PostProjectileHit);
    }

    private void PostDestroyArmor(LevelCallbacks.PostArmorDestroyParams param, CallbackResult result)
    {
        if (param.armor.Definition.HasBehaviour(this))
            ArmorFragments.Play(param.entity, VanillaFragmentID.reflectiveBarrier);
    }

    private void PostProjectileHit(VanillaLevelCallbacks.PostProjectileHitParams param, CallbackResult result)
    {
        if (param.hit.Pierce || param.hit.Shield is not { } shield || param.damage.ShieldResult is not { } shieldResult
            || !shield.Definition.HasBehaviour(this))
            return;
        var owner = shield.Owner;
        var shot = owner.GetShootParams();
        shot.projectileID = VanillaProjectileID.reflectionBullet;
        shot.position = param.hit.Projectile.GetCenter();
        shot.damage = shieldResult.Amount;
        shot.soundID = VanillaSoundID.reflection;
        shot.velocity = owner.GetFacingDirection() * BULLET_SPEED;
        owner.ShootProjectile(shot);
    }
}
