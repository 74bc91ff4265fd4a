namespace Lumo.Vanilla.GameContent.Contraptions.Chapter1;

/// <summary>Its shots die after a short way.</summary>
[AutoEntityBehaviourDefinition(VanillaContraptionNames.smallDispenser)]
public class SmallDispenser(string nsp, string name) : DispenserFamily(nsp, name)
{
    private const float LARGE_SNOWBALL_SPEED = 3;

    public override void Init(Entity entity)
    {
        base.Init(entity);
        InitShootTimer(entity);
    }

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        if (!entity.IsEvoked())
            ShootTick(entity);
    }

    public override Entity? Shoot(Entity entity)
    {
        var projectile = base.Shoot(entity);
        // A shot that stands still keeps its own time.
        if (projectile is not null && entity.GetShotVelocity().Magnitude is > 0 and var speed)
            projectile.Timeout = (int)MathF.Ceiling(entity.GetRange() / speed);
        return projectile;
    }

    protected override void OnEvoke(Entity entity)
    {
        base.OnEvoke(entity);
        entity.ShootProjectile(VanillaProjectileID.largeSnowball, new Vector3(LARGE_SNOWBALL_SPEED * entity.GetFacingX(), 0, 0));
        entity.PlaySound(VanillaSoundID.odd);
    }
}
