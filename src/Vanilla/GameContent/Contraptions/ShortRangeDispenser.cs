namespace Lumo.Vanilla.GameContent.Contraptions;

/// <summary>A dispenser whose shots end with its range.</summary>
public abstract class ShortRangeDispenser(string nsp, string name) : SimpleDispenser(nsp, name)
{
    public override Entity? Shoot(Entity entity)
    {
        var projectile = base.Shoot(entity);
        // A shot that stands still keeps its own time.
        if (projectile is not null && entity.GetShotVelocity().Magnitude is > 0 and var speed)
            projectile.Timeout = (int)MathF.Ceiling(entity.GetRange() / speed);
        return projectile;
    }
}
