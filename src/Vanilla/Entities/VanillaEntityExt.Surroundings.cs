/*
 * Answers what an entity stands on or hovers over, and gives it effects that fit: blood, splashes,
 * model damage and the ring of a light source. The ground questions go by the cell under the
 * entity, with separate answers where there is none. Splash size and sound both come from
 * GetRelativeVolume. UpdateShineRing remembers its ring in PROP_SHINE_RING and can be called
 * repeatedly.
 */
namespace Lumo.Vanilla.Entities;

[PropertyRegistryRegion("entity")]
public static partial class VanillaEntityExt
{
    /// <summary>The ring that marks a light source.</summary>
    public static readonly VanillaEntityPropertyMeta<EntityID> PROP_SHINE_RING = new("LightShineRing");

    /// <summary>
    /// The volume of a cube with sides of 48, which counts as a relative volume of 1.
    /// </summary>
    private const float NORMAL_VOLUME = 48 * 48 * 48;
    private const float BIGGEST_SPLASH = 5;

    public static bool IsOnWater(this Entity entity) => entity.GetGrid()?.IsWater() == true;
    public static bool IsInWater(this Entity entity) => entity.IsOnWater() && entity.IsOnGround;

    /// <summary>Over a cloud, or over the side of the ship, where there is nothing but sky.</summary>
    public static bool IsAboveCloud(this Entity entity)
    {
        // If there is a cell, it alone decides; the ship's sides matter only off the board.
        if (entity.GetGrid() is { } grid)
            return grid.IsCloud();
        var level = entity.Level;
        // The column must be on the board and the lane off it: column 3 with lane -1 is above
        // cloud, column -1 is not.
        return level.AreaID == VanillaAreaID.ship
            && entity.GetColumn() is var column && column >= 0 && column < level.GetMaxColumnCount()
            && entity.GetLane() is var lane && (lane < 0 || lane >= level.GetMaxLaneCount());
    }

    public static bool IsInCloud(this Entity entity) => entity.IsAboveCloud() && entity.IsOnGround;
    /// <summary>
    /// Comparing with false makes a missing cell count as land, whereas IsOnWater treats it as not
    /// water.
    /// </summary>
    public static bool IsAboveLand(this Entity entity) => entity.GetGrid()?.IsLand() != false;
    public static bool IsIlluminated(this Entity entity) => entity.Level.IsIlluminated(entity);

    public static void EmitBlood(this Entity entity) =>
        entity.Spawn(VanillaEffectID.bloodParticles, entity.GetCenter())?.SetTint(entity.GetBloodColor());

    /// <summary>Tells the model how much health is gone, so that it can look the part.</summary>
    public static void SetModelDamagePercent(this Entity entity) => entity.SetModelDamagePercent(entity.Health, entity.GetMaxHealth());
    /// <summary>
    /// The share of health lost: 75 of 300 gives 0.75. A maximum of 0 gives 0 instead of a division
    /// by zero, and health above the maximum gives a negative value.
    /// </summary>
    public static void SetModelDamagePercent(this Entity entity, float health, float maxHealth) =>
        entity.SetModelDamagePercent(maxHealth == 0 ? 0 : 1 - health / maxHealth);
    public static void SetModelDamagePercent(this Entity entity, float percent) => entity.SetModelProperty("DamagePercent", percent);

    public static void PlaySplashEffect(this Entity entity) => entity.PlaySplashEffect(entity.GetSplashScale());
    public static void PlaySplashEffect(this Entity entity, Vector3 scale) => entity.PlaySplashEffect(scale, entity.Level.GetWaterColor());
    public static void PlaySplashEffect(this Entity entity, Vector3 scale, Color color)
    {
        // The splash appears at ground height, however high the entity is.
        var splash = entity.Spawn(VanillaEffectID.splashParticles, entity.Position with { Y = entity.GetGroundY() });
        splash?.SetTint(color);
        splash?.SetDisplayScale(scale);
    }

    public static void PlayAirSplashEffect(this Entity entity) => entity.PlayAirSplashEffect(entity.GetSplashScale());
    /// <summary>
    /// Uses the same particles as water, but in half transparent white instead of the level's water
    /// colour.
    /// </summary>
    public static void PlayAirSplashEffect(this Entity entity, Vector3 scale) => entity.PlaySplashEffect(scale, new Color(1, 1, 1, 0.5f));

    public static void PlaySplashSound(this Entity entity)
    {
        var sound = entity.Type == EntityTypes.ENEMY ? VanillaSoundID.water : VanillaSoundID.splash;
        // Anything larger than the normal volume gets the big splash, whatever its type; at
        // exactly 1 the type decides.
        entity.PlaySound(entity.GetRelativeVolume() > 1 ? VanillaSoundID.splashBig : sound);
    }

    public static void PlayAirSplashSound(this Entity entity) => entity.PlaySound(VanillaSoundID.cloth);

    /// <summary>Gives a light source its ring, again if it got lost.</summary>
    public static void UpdateShineRing(this Entity entity)
    {
        var level = entity.Level;
        // The remembered ring is checked before HasShineRing searches the level, which finds a
        // ring that is a child of this entity but not the remembered one. Either prevents a second
        // ring.
        if (!entity.IsLightSource()
            || entity.GetProperty(PROP_SHINE_RING)?.GetEntity(level)?.Exists() == true
            || entity.HasShineRing())
            return;
        // If the spawn fails, the property stays as it was and the next call tries again.
        if (entity.Spawn(VanillaEffectID.shineRing, entity.Position) is not { } ring)
            return;
        ring.SetParent(entity);
        entity.SetProperty(PROP_SHINE_RING, new EntityID(ring));
    }

    private static bool HasShineRing(this Entity entity) =>
        entity.Level.EntityExists(other => other.IsEntityOf(VanillaEffectID.shineRing) && other.Parent == entity && other.Exists());

    /// <summary>
    /// Small entities still get a full splash and huge ones are capped: sides of 24 give 0.125,
    /// raised to 1, and sides of 96 give 8, cut to 5.
    /// </summary>
    private static Vector3 GetSplashScale(this Entity entity) => Vector3.One * Math.Clamp(entity.GetRelativeVolume(), 1, BIGGEST_SPLASH);

    private static float GetRelativeVolume(this Entity entity)
    {
        var size = entity.GetScaledSize();
        return size.X * size.Y * size.Z / NORMAL_VOLUME;
    }
}
