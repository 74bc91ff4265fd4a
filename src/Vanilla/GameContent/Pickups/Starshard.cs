/*
 * Moves a starshard in a straight line at constant height and reflects it at the borders until it
 * is collected, when PickupFlight takes it to its panel. Update ends in a single alpha for both
 * phases: the flight's fade or the blinking near the end of Timeout. GetModelID picks the model
 * separately, from the area of the current level.
 */
namespace Lumo.Vanilla.GameContent.Pickups;

/// <summary>Bounces over the lawn until it is caught.</summary>
[AutoEntityBehaviourDefinition(VanillaPickupNames.starshard)]
public class Starshard(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    private const float SPEED = 5;
    private const float BORDER_MARGIN = 10;
    private const float BOTTOM_Z = 40;
    private const float TOP_Z = 480;
    private const int BLINK_TIME = 150;
    private const int BLINK_COUNT = 10;

    public override void Init(Entity entity)
    {
        base.Init(entity);
        entity.Level.PlaySound(VanillaSoundID.starshardAppear);
        // A random heading in whole degrees with the speed kept at SPEED: 90 degrees gives (5, 0,
        // 0), and 0 degrees gives (0, 0, 5).
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(entity.RNG.Next(0, 360)));
        entity.Velocity = new Vector3(SPEED * sin, 0, SPEED * cos);
        entity.SetModelProperty("Ring1Rotation", NextRotation(entity.RNG));
        entity.SetModelProperty("Ring2Rotation", NextRotation(entity.RNG));
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        var alpha = 1f;
        if (entity.IsCollected())
        {
            alpha = PickupFlight.Update(entity, GetMoveTargetPosition(entity));
        }
        else
        {
            if (!entity.NoLimitInScreen())
                Bounce(entity);
            // The cosine is mapped from -1..1 to 0..1 and makes BLINK_COUNT cycles over
            // BLINK_TIME, so one blink takes 15 units of Timeout. At 135 or 75 the shard is fully
            // visible.
            if (!entity.IsImportantPickup() && entity.Timeout < BLINK_TIME)
                alpha = (MathF.Cos((1 - entity.Timeout / (float)BLINK_TIME) * BLINK_COUNT * MathF.Tau) + 1) / 2;
        }

        entity.SetTint(entity.GetTint(true) with { A = alpha });
    }

    // Each area gives starshards its own look.
    public override NamespaceID GetModelID(NamespaceID origin)
    {
        // Without a level or an area the given model stays, as it does below when no model exists
        // for the area.
        if (Global.Level?.GetLevel()?.AreaID is not { } area)
            return origin;
        var id = new NamespaceID(area.SpaceName, "starshard." + area.Path).ToModelID(EngineModelID.TYPE_ENTITY);
        return Global.Models.ModelExists(id) ? id : origin;
    }

    private static void Bounce(Entity entity)
    {
        var (position, velocity) = (entity.Position, entity.Velocity);
        entity.Velocity = new Vector3(
            BounceBack(position.X, velocity.X, GetMinX(), GetMaxX()), velocity.Y, BounceBack(position.Z, velocity.Z, GetMinZ(entity), GetMaxZ(entity)));
        // Clamps after the velocity was worked out from the unclamped position, so a shard that
        // overshot is put back on the border already heading inwards.
        entity.Position = new Vector3(
            Math.Clamp(position.X, GetMinX(), GetMaxX()), position.Y, Math.Clamp(position.Z, GetMinZ(entity), GetMaxZ(entity)));
    }

    /// <summary>
    /// Turns round only what moves outwards. At the upper border a velocity of 3 becomes -3, and on
    /// the next tick -3 is kept; without the sign test the shard could flip back and forth there.
    /// </summary>
    private static float BounceBack(float position, float velocity, float min, float max) =>
        (position <= min && velocity < 0) || (position >= max && velocity >= 0) ? -velocity : velocity;

    private static Vector3 NextRotation(RandomGenerator rng)
    {
        var x = rng.Next(0, 360);
        var y = rng.Next(0, 360);
        var z = rng.Next(0, 360);
        return new Vector3(x, y, z);
    }

    public static float GetMinX() => LevelPositions.GetPickupBorderX(false) + BORDER_MARGIN;
    public static float GetMaxX() => LevelPositions.GetPickupBorderX(true) - BORDER_MARGIN;
    /// <summary>
    /// The Z limits sink as the height grows, which keeps Y + Z between 40 and 480. At height 30
    /// the shard may move from Z 10 to 450.
    /// </summary>
    public static float GetMinZ(Entity entity) => BOTTOM_Z - entity.Position.Y;
    public static float GetMaxZ(Entity entity) => TOP_Z - entity.Position.Y;

    public static Vector3 GetMoveTargetPosition(Entity entity) => PickupFlight.GetPosition(entity.Level.GetStarshardEntityPosition(), 0);
}
