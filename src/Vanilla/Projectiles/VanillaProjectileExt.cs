/*
 * Gathers a shot's parameters from its shooter, spawns the projectile and tells when it has left
 * the field. The shorter ShootProjectile overloads fill ShootParams through GetShootParams,
 * replace some values and hand over to the one that takes the struct.
 */
namespace Lumo.Vanilla.Projectiles;

public static partial class VanillaProjectileExt
{
    public static ShootParams GetShootParams(this Entity entity) => new()
    {
        projectileID = entity.GetProjectileID(),
        position = entity.GetShootPoint(),
        pivot = entity.GetShotPivot(),
        velocity = entity.ModifyShotOffset(entity.GetShotVelocity()),
        soundID = entity.GetShootSound(),
        damage = entity.GetDamage(),
        faction = entity.GetFaction(),
        spawnParam = entity.GetSpawnParams(),
    };

    public static Vector3 GetShootPoint(this Entity entity) => entity.Position + entity.ModifyShotOffset(entity.GetShotOffset());

    /// <summary>Mirrored for those that look to the left.</summary>
    public static Vector3 ModifyShotOffset(this Entity entity, Vector3 offset) => offset with { X = offset.X * entity.GetFacingX() };

    public static Entity? ShootProjectile(this Entity entity) => entity.ShootProjectile(entity.GetShootParams());
    public static Entity? ShootProjectile(this Entity entity, NamespaceID? projectileID) =>
        entity.ShootProjectile(entity.GetShootParams() with { projectileID = projectileID });
    /// <summary>
    /// This velocity replaces the one already mirrored by GetShootParams and is not mirrored here,
    /// so the caller must allow for facing.
    /// </summary>
    public static Entity? ShootProjectile(this Entity entity, NamespaceID? projectileID, Vector3 velocity) =>
        entity.ShootProjectile(entity.GetShootParams() with { projectileID = projectileID, velocity = velocity });

    public static Entity? ShootProjectile(this Entity entity, ShootParams param)
    {
        // Played before the lookup, so the sound is heard even when no definition is found and
        // null is returned.
        entity.PlaySoundIfNotNull(param.soundID);
        var level = entity.Level;
        if (level.Content.GetEntityDefinition(param.projectileID) is not { } definition)
            return null;

        param.spawnParam.SetProperty(VanillaEntityProps.DAMAGE, param.damage);
        param.spawnParam.SetProperty(EngineEntityProps.FACTION, param.faction);
        // Shifts the spawn point so that the chosen pivot of the box lies at param.position: width
        // 20, bounds pivot 0.5 and pivot 0 move X by 10.
        var position = param.position + Vector3.Scale(definition.GetSize(), definition.GetBoundsPivot() - param.pivot);
        var projectile = entity.Spawn(definition, position, param.spawnParam);
        projectile.Velocity = entity.ModifyProjectileVelocity(param.velocity);
        // Reads the velocity, so it must come after the line that sets it.
        projectile.UpdatePointTowardsDirection();
        // Runs last, so callbacks find velocity and rotation already set.
        level.Triggers.RunCallbackFiltered(VanillaLevelCallbacks.POST_PROJECTILE_SHOT, new(projectile), projectile.GetDefinitionID());
        return projectile;
    }

    /// <summary>Turns the shot the way it flies, as seen on the screen, where height and depth both go up.</summary>
    public static void UpdatePointTowardsDirection(this Entity projectile)
    {
        if (!projectile.PointsTowardDirection())
            return;
        var velocity = projectile.Velocity;
        projectile.RenderRotation = new Vector3(0, 0, GetAngle(velocity.X, velocity.Y + velocity.Z));
    }

    public static bool IsProjectileOutsideView(this Entity projectile)
    {
        // X is tested by the box, so a shot must be wholly past a side border; Y and Z go by
        // position alone.
        var bounds = projectile.GetBounds();
        var position = projectile.Position;
        return position.Z < LevelPositions.PROJECTILE_DOWN_BORDER
            || bounds.Max.X < LevelPositions.PROJECTILE_LEFT_BORDER
            || bounds.Min.X > LevelPositions.PROJECTILE_RIGHT_BORDER
            || position.Z > LevelPositions.PROJECTILE_UP_BORDER
            || position.Y > LevelPositions.PROJECTILE_TOP_BORDER
            || position.Y < LevelPositions.PROJECTILE_BOTTOM_BORDER;
    }

    private static float GetAngle(float x, float y)
    {
        var length = MathF.Sqrt(x * x + y * y);
        if (length < 1e-15f)
            return 0;
        // Acos gives only 0 to 180 degrees, so the sign of y picks the half: (0, -1) becomes -90.
        // The clamp keeps rounding from pushing the ratio out of range, which would give NaN.
        var angle = MathF.Acos(Math.Clamp(x / length, -1, 1)) * 57.29578f;
        return y < 0 ? -angle : angle;
    }
}
