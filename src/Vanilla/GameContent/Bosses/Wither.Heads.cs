/*
 * Turns three heads towards their targets and keeps the data of each in arrays on the boss,
 * indexed by the HEAD constants. The idle state fills the target array and clears it on leaving;
 * RotateHeadsUpdate reads it and moves each angle a limited step per call. Angles are stored from
 * 0 to 360 but compared as signed values around the facing direction.
 */
namespace Lumo.Vanilla.GameContent.Bosses;

public partial class Wither
{
    public const int HEAD_MAIN = 0;
    public const int HEAD_RIGHT = 1;
    public const int HEAD_LEFT = 2;
    public const int HEAD_COUNT = 3;
    public const float HEAD_ROTATE_SPEED = 10;

    public static readonly VanillaEntityPropertyMeta<float[]> PROP_HEAD_ANGLES = new("HeadAngles");
    public static readonly VanillaEntityPropertyMeta<EntityID?[]> PROP_HEAD_TARGETS = new("HeadTargets");
    public static readonly VanillaEntityPropertyMeta<float[]> PROP_SKULL_CHARGES = new("SkullCharges");

    /// <summary>
    /// Same order as the HEAD constants, as are the names below.
    /// </summary>
    private static readonly Vector3[] headPositionOffsets = [new(0, 128, 0), new(0, 104, -16), new(0, 104, 16)];
    private static readonly string[] headRotationNames = ["MainHeadRotation", "RightHeadRotation", "LeftHeadRotation"];

    public static Vector3 GetHeadPosition(Entity boss, int head) => boss.Position + headPositionOffsets[head];

    private static void RotateHeadsUpdate(Entity boss)
    {
        if (GetHeadTargets(boss) is null)
            return;
        var angles = GetOrCreate(boss, PROP_HEAD_ANGLES);
        for (var head = 0; head < HEAD_COUNT; head++)
        {
            // Without a living target the head turns back to 0, straight ahead.
            var wanted = GetHeadTarget(boss, head) is { } target ? GetWantedAngle(boss, head, target) : 0;
            // Above 180 it becomes negative, so a stored 350 counts as -10. With 20 wanted it
            // moves by 10 to 0, not backwards through 340.
            var angle = angles[head] > 180 ? angles[head] - 360 : angles[head];
            angle += Math.Clamp(wanted - angle, -HEAD_ROTATE_SPEED, HEAD_ROTATE_SPEED);
            angles[head] = angle < 0 ? angle + 360 : angle;
            boss.SetAnimationFloat(headRotationNames[head], angles[head]);
        }
    }

    private static float GetWantedAngle(Entity boss, int head, Entity target)
    {
        var way = (target.GetCenter() - GetHeadPosition(boss, head)).XZ;
        var facing = boss.GetFacingDirection().XZ;
        // Signed angle from the cross and dot products: facing (1, 0) with the target towards (0,
        // 1) gives -90.
        return float.RadiansToDegrees(MathF.Atan2(way.X * facing.Y - way.Y * facing.X, Vector2.Dot(way, facing)));
    }

    private static Entity? GetHeadTarget(Entity boss, int head) =>
        GetHeadTargets(boss)?[head]?.GetEntity(boss.Level) is { } target && target.ExistsAndAlive() ? target : null;

    // Its numbers change in place.
    private static float[] GetOrCreate(Entity boss, VanillaEntityPropertyMeta<float[]> property)
    {
        var values = boss.GetBehaviourField(id, property);
        if (values is null)
            boss.SetBehaviourField(id, property, values = new float[HEAD_COUNT]);
        return values;
    }

    public static EntityID?[]? GetHeadTargets(Entity boss) => boss.GetBehaviourField(id, PROP_HEAD_TARGETS);
    public static void SetHeadTargets(Entity boss, EntityID?[]? value) => boss.SetBehaviourField(id, PROP_HEAD_TARGETS, value);
}
