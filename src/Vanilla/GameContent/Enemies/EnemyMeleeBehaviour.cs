namespace Lumo.Vanilla.GameContent.Enemies;

/// <summary>Bites what it bumps into, and does not let go for something newer.</summary>
[AutoEntityBehaviourDefinition("enemy_melee")]
public class EnemyMeleeBehaviour(string nsp, string name) : AIEntityBehaviour(nsp, name)
{
    public static readonly VanillaEntityPropertyMeta<EntityID> PROP_MELEE_TARGET = new("melee_target");

    private const float BITE_SLOWING = 0.8f;

    private static readonly DamageEffectList biteEffects = new(VanillaDamageEffects.MUTE, VanillaDamageEffects.ENEMY_MELEE);

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        if (!MeleeEnabled(entity))
            return;
        if (GetMeleeTarget(entity) is { } target && !ValidateMeleeTarget(entity, target.GetEntity(entity.Level)))
            SetMeleeTarget(entity, null);
        if (IsMeleeAttacking(entity))
            MeleeAttack(entity);
    }

    public override void PostCollision(EntityCollision collision, int state)
    {
        base.PostCollision(collision, state);
        var enemy = collision.Entity;
        var other = collision.Other;
        if (!MeleeEnabled(enemy) || !collision.Collider.IsForMain() || !collision.OtherCollider.IsForMain())
            return;
        var held = GetMeleeTarget(enemy);
        if (state == EntityCollisionHelper.STATE_EXIT)
        {
            if (held?.IsEntity(other) == true)
                SetMeleeTarget(enemy, null);
        }
        else if (!ValidateMeleeTarget(enemy, held?.GetEntity(enemy.Level)) && ValidateMeleeTarget(enemy, other))
        {
            SetMeleeTarget(enemy, new EntityID(other));
        }
    }

    protected virtual bool MeleeEnabled(Entity entity) => true;
    protected virtual bool ValidateMeleeTarget(Entity enemy, Entity? target) => CanBite(enemy, target);

    internal static bool CanBite(Entity enemy, Entity? target)
    {
        if (target is null || !target.ExistsAndAlive() || !enemy.IsHostile(target) || !Detection.CanDetect(target)
            || target.Position.Y > enemy.Position.Y + enemy.GetMaxAttackHeight())
            return false;
        if (target.Type is not (EntityTypes.PLANT or EntityTypes.OBSTACLE))
            return true;
        return !target.IsFloor() && !(target.GetProtector() is { } protector && protector.Exists() && enemy.IsHostile(protector));
    }

    public static void MeleeAttack(Entity enemy)
    {
        if (GetMeleeTarget(enemy)?.GetEntity(enemy.Level) is { } target)
            MeleeAttack(enemy, target);
    }

    public static void MeleeAttack(Entity enemy, Entity target)
    {
        var velocity = enemy.Velocity;
        if (enemy.IsFacingLeft() ? velocity.X < 0 : velocity.X >= 0)
            enemy.Velocity = velocity with { X = velocity.X * BITE_SLOWING };
        var amount = Ticks.FromPerSecond(enemy.GetDamage() * enemy.GetAttackSpeed());
        target.TakeDamage(amount, biteEffects, enemy);
        enemy.Level.Triggers.RunCallback(
            VanillaLevelCallbacks.POST_ENEMY_MELEE_ATTACK, new VanillaLevelCallbacks.EnemyMeleeAttackParams(enemy, target, amount));
    }

    public static bool IsMeleeAttacking(Entity entity) => entity.State == LogicEnemyStates.MELEE_ATTACK;
    public static bool HasMeleeTarget(Entity enemy) => GetMeleeTarget(enemy)?.Exists(enemy.Level) == true;
    public static EntityID? GetMeleeTarget(Entity entity) => entity.GetBehaviourField(PROP_MELEE_TARGET);
    public static void SetMeleeTarget(Entity entity, EntityID? value) => entity.SetBehaviourField(PROP_MELEE_TARGET, value);
}
