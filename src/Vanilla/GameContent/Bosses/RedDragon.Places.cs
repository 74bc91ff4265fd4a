/*
 * Works out points and boxes around the dragon from its current position, facing and head
 * rotation. Nothing is stored, so a result is out of date once the dragon moves. Appearing and
 * flying share the glide velocity, which aims at the ground of the middle lane at the border.
 */
namespace Lumo.Vanilla.GameContent.Bosses;

public partial class RedDragon
{
    public const float NECK_LENGTH = 260;
    public const float EAT_HITBOX_WIDTH = 64;
    public const float EAT_HITBOX_HEIGHT = 64;
    public const float EAT_HITBOX_Z_LENGTH = 64;
    /// <summary>
    /// Half of the bite's path along Z. The box centre lies (1 - 2 * time) * 200 from the dragon's
    /// Z, so time runs from 0 to 1: 0 gives +200, 0.5 gives 0, 1 gives -200. The detection box is
    /// 64 + 2 * 200 = 464 long to cover both ends.
    /// </summary>
    public const float EAT_HITBOX_RANGE = 200;
    public const float EAT_HITBOX_DISTANCE_X = 320;

    private const float NECK_ROOT_DISTANCE = 140;
    private const float NECK_ROOT_HEIGHT = 40;
    private const float TORNADO_DISTANCE = 240;
    private const float BORDER_X = 1100;

    public static Vector3 GetNeckRootPosition(Entity entity) =>
        entity.Position + entity.GetFacingDirection() * NECK_ROOT_DISTANCE + new Vector3(0, NECK_ROOT_HEIGHT, 0);

    /// <summary>
    /// Turns the neck in the ground plane: 0 degrees points along the facing, 90 degrees along -Z.
    /// Facing mirrors X alone, so an angle leans towards the same lanes on either side.
    /// </summary>
    public static Vector3 GetNeckDirection(Entity entity)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(GetHeadRotation(entity)));
        return new Vector3(cos * entity.GetFacingX(), 0, -sin);
    }

    public static Vector3 GetSpitSourcePosition(Entity entity) => GetNeckRootPosition(entity) + GetNeckDirection(entity) * NECK_LENGTH;
    public static Vector3 GetTornadoSourcePosition(Entity entity) => entity.Position + entity.GetFacingDirection() * TORNADO_DISTANCE;

    public static float GetJumpBorderX(Entity entity) => entity.GetMirroredX(BORDER_X, false);
    public static Vector3 GetJumpBorderPositionByLane(Entity entity, int lane)
    {
        var (x, z) = (GetJumpBorderX(entity), entity.Level.GetEntityLaneZ(lane));
        return new Vector3(x, entity.Level.GetGroundY(x, z), z);
    }

    /// <summary>The box of the bite, which goes across the lanes.</summary>
    public static Bounds GetEatHitbox(Entity entity, float time) =>
        Bounds.FromSize(GetEatCenter(entity, (1 - 2 * time) * EAT_HITBOX_RANGE), new Vector3(EAT_HITBOX_WIDTH, EAT_HITBOX_HEIGHT, EAT_HITBOX_Z_LENGTH));

    /// <summary>All that the bite will pass.</summary>
    public static Bounds GetEatDetectionHitbox(Entity entity) => Bounds.FromSize(
        GetEatCenter(entity, 0), new Vector3(EAT_HITBOX_WIDTH, EAT_HITBOX_HEIGHT, EAT_HITBOX_Z_LENGTH + 2 * EAT_HITBOX_RANGE));

    private static Vector3 GetEatCenter(Entity entity, float z) =>
        entity.Position + entity.GetFacingDirection() * EAT_HITBOX_DISTANCE_X + new Vector3(0, EAT_HITBOX_HEIGHT / 2, z);

    /// <summary>
    /// Integer division: 5 lanes give lane 2, and 6 give lane 3.
    /// </summary>
    private static int GetMiddleLane(Entity entity) => entity.Level.GetMaxLaneCount() / 2;

    // Back to its place beside the lawn.
    private static Vector3 GetGlideVelocity(Entity entity) =>
        (GetJumpBorderPositionByLane(entity, GetMiddleLane(entity)) - entity.Position).Normalized * FLY_SPEED;
}
