namespace Lumo.Vanilla.Projectiles;

/// <summary>A shot about to hit somebody.</summary>
public class ProjectileHitInput(Entity projectile, Entity other, bool pierce)
{
    public Entity Projectile { get; set; } = projectile;
    public Entity Other { get; set; } = other;
    /// <summary>The shot flies on.</summary>
    public bool Pierce { get; set; } = pierce;
}
