/*
 * Fires three projectiles per attack, all from its own lane, and sends two of them over to the
 * neighbouring lanes. Evocation launches three linked planets instead, of which only the first is
 * given a velocity.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter4;

/// <summary>Shoots into its own lane and both beside it.</summary>
[AutoEntityBehaviourDefinition(VanillaContraptionNames.triplenser)]
public class Triplenser(string nsp, string name) : SimpleDispenser(nsp, name)
{
    /// <summary>Shots that have no lane to go to are faster instead.</summary>
    public const float MAKE_UP_VELOCITY_MULTIPLIER_INCREAMENT = 0.2f;

    /// <summary>
    /// The expansion of 1 matches the offsets -1 to 1 in OnShootTick; change one and the other has
    /// to follow.
    /// </summary>
    protected override Detector GetDetector() => new DispenserDetector
    {
        ignoreHighEnemy = true,
        innerLaneExpansion = 1,
        outerLaneExpansion = 1,
    };

    public override void OnShootTick(Entity entity)
    {
        var lane = entity.GetLane();
        var missingLanes = 0;
        for (var offset = -1; offset <= 1; offset++)
        {
            if (Shoot(entity) is not { } projectile)
                continue;
            // In lane 0 the shot for lane -1 stays and flies at 1.2 times its speed. With a single
            // lane both outer shots stay, the first at 1.2 and the second at 1.4, so they do not
            // overlap.
            if (lane + offset < 0 || lane + offset >= entity.Level.GetMaxLaneCount())
                projectile.Velocity *= 1 + MAKE_UP_VELOCITY_MULTIPLIER_INCREAMENT * ++missingLanes;
            else if (offset != 0)
                projectile.StartChangingLane(lane + offset);
        }
    }

    protected override void OnEvoke(Entity entity)
    {
        base.OnEvoke(entity);
        // The order matters, as each planet needs the one before it as its centre: earth circles
        // the star, the moon circles earth. Normalized gives the star a speed of 1, whatever the
        // normal shot speed is.
        var star = ShootPlanet(entity, VanillaProjectileID.hellPlanetOtherworld, 50, entity.GetShootParams().velocity.Normalized);
        var earth = ShootPlanet(entity, VanillaProjectileID.hellPlanetEarth, 25, Vector3.Zero);
        SetOrbit(earth, star, 72, 3);
        SetOrbit(ShootPlanet(entity, VanillaProjectileID.hellPlanetMoon, 12.5f, Vector3.Zero), earth, 36, 9);
        entity.PlaySound(VanillaSoundID.odd);
        entity.PlaySound(VanillaSoundID.boon);
    }

    private static Entity? ShootPlanet(Entity entity, NamespaceID planet, float damageMultiplier, Vector3 velocity)
    {
        var param = entity.GetShootParams();
        param.projectileID = planet;
        param.damage = entity.GetDamage() * damageMultiplier;
        param.velocity = velocity;
        return entity.ShootProjectile(param);
    }

    private static void SetOrbit(Entity? planet, Entity? center, float distance, float speed)
    {
        if (planet is null)
            return;
        planet.SetParent(center);
        HellPlanet.SetOrbitDistance(planet, distance);
        HellPlanet.SetOrbitSpeed(planet, speed);
    }
}
