/*
 * Treats the arrow's damage as strength that it spends on its victims. Shoot launches it at speed
 * 1 with multiplied damage, Update speeds it up and spins it, and PostProjectileHit subtracts what
 * each kill used up. The arrow is removed when somebody survives or no damage is left.
 */
namespace Lumo.Vanilla.GameContent.Projectiles;

/// <summary>Drills through everybody it kills, until its strength is spent.</summary>
[AutoEntityBehaviourDefinition(VanillaProjectileNames.largeArrow)]
public class LargeArrow : EntityBehaviourDefinition
{
    private const float ACCELERATION = 0.3f;
    private const float SPIN_PER_SPEED = 15;
    private const float DAMAGE_MULTIPLIER = 30;

    public LargeArrow(string nsp, string name) : base(nsp, name) => AddTrigger(VanillaLevelCallbacks.POST_PROJECTILE_HIT, PostProjectileHit);

    public override void Update(Entity entity)
    {
        base.Update(entity);
        // Lengthens the velocity without turning it: a launch speed of 1 becomes 1.3 after one
        // update and 1.6 after two.
        entity.Velocity += entity.Velocity.Normalized * ACCELERATION;
        // The axis is the arrow's own right side after its present rotation, so the spin stays
        // lengthwise however the arrow points. At speed 2 it turns by 30 degrees.
        var axis = Rotation.Euler(entity.RenderRotation) * Vector3.Right;
        var turn = Rotation.AngleAxis(SPIN_PER_SPEED * entity.Velocity.Magnitude, axis).EulerAngles;
        var rotation = entity.RenderRotation + turn;
        entity.RenderRotation = new Vector3(rotation.X % 360, rotation.Y % 360, rotation.Z % 360);
    }

    /// <summary>In place of an ordinary shot: slow at first, and many times as strong.</summary>
    public static void Shoot(Entity shooter, ShootParams shot)
    {
        shot.projectileID = VanillaProjectileID.largeArrow;
        // Keeps the direction only; whatever speed the caller set is replaced by 1.
        shot.velocity = shot.velocity.Normalized;
        shot.damage = shooter.GetDamage() * DAMAGE_MULTIPLIER;
        shot.soundID = VanillaSoundID.spellCard;
        shooter.ShootProjectile(shot);
    }

    private void PostProjectileHit(VanillaLevelCallbacks.PostProjectileHitParams param, CallbackResult result)
    {
        var arrow = param.hit.Projectile;
        if (!arrow.HasBehaviour(this) || param.damage is not { } damage)
            return;
        var spent = 0f;
        var survived = false;
        foreach (var hit in damage.GetAllResults())
        {
            survived |= !hit.Fatal;
            if (hit.Fatal)
                spent += hit.SpendAmount;
        }
        // Only kills cost strength: with 600 damage, a kill that spends 200 leaves 400 for the
        // next victim.
        arrow.SetDamage(arrow.GetDamage() - spent);
        if (survived || arrow.GetDamage() <= 0)
            arrow.Remove();
    }
}
