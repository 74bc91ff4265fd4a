namespace Lumo.Vanilla.GameContent.Enemies;

/// <summary>Such an enemy that also bites.</summary>
[Obsolete("Combine the shared behaviours instead.")]
public abstract class MeleeEnemy(string nsp, string name) : StateEnemy(nsp, name)
{
    protected override void UpdateAI(Entity entity)
    {
        if (!ValidateMeleeTarget(entity, entity.Target))
            entity.Target = null;
        base.UpdateAI(entity);
    }

    public override void PostCollision(EntityCollision collision, int state)
    {
        base.PostCollision(collision, state);
        if (!collision.Collider.IsForMain() || !collision.OtherCollider.IsForMain())
            return;
        if (state == EntityCollisionHelper.STATE_EXIT)
            CancelMeleeAttack(collision.Entity, collision.Other);
        else
            MeleeCollision(collision.Entity, collision.Other);
    }

    protected override void UpdateStateAttack(Entity enemy)
    {
        base.UpdateStateAttack(enemy);
        if (enemy.Target is { } target)
            MeleeAttack(enemy, target);
    }

    protected virtual bool ValidateMeleeTarget(Entity enemy, Entity? target) => EnemyMeleeBehaviour.CanBite(enemy, target);

    protected void MeleeCollision(Entity enemy, Entity other)
    {
        if (ValidateMeleeTarget(enemy, enemy.Target))
            return;
        var candidate = other.GetProtector() is { } protector && protector.Exists() && enemy.IsHostile(protector) ? protector : other;
        if (ValidateMeleeTarget(enemy, candidate))
            enemy.Target = candidate;
    }

    protected void CancelMeleeAttack(Entity enemy, Entity other)
    {
        if (enemy.Target == other)
            enemy.Target = null;
    }

    protected void MeleeAttack(Entity enemy, Entity target) => EnemyMeleeBehaviour.MeleeAttack(enemy, target);
}
