/*
 * Carries the result of a hit, with the collider that was struck and the armor involved, if any.
 */
namespace Lumo.Vanilla.Projectiles;

/// <summary>A shot that has hit somebody.</summary>
public class ProjectileHitOutput(Entity projectile, Entity other, Armor? shield, IEntityCollider collider, bool pierce)
{
    /// <summary>
    /// For hits without armor: passes null on as the shield, so readers of Shield must check it.
    /// </summary>
    public ProjectileHitOutput(Entity projectile, Entity other, IEntityCollider collider, bool pierce)
        : this(projectile, other, null, collider, pierce)
    {
    }

    public Entity Projectile { get; set; } = projectile;
    public Entity Other { get; set; } = other;
    public Armor? Shield { get; set; } = shield;
    public IEntityCollider Collider { get; set; } = collider;
    /// <summary>The shot flies on.</summary>
    public bool Pierce { get; set; } = pierce;
}
