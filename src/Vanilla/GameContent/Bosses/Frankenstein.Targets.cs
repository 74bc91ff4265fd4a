/*
 * Finds targets for the boss's attacks and turns its two arms. The Find methods return null when
 * nobody fits, and the state code stores their result as the boss's Target. Aim moves both arm
 * directions part of the way on each call, towards the target while that weapon is aiming and
 * towards the facing direction otherwise. Gun and missile fire along these stored directions, not
 * straight at the target.
 */
namespace Lumo.Vanilla.GameContent.Bosses;

// Whom it sees, and how its arms follow.
public partial class Frankenstein
{
    private const float ARM_TURN = 0.3f;
    private const float PUNCH_NEAR = 20;
    private const float PUNCH_FAR = 110;
    private const float SHOCK_NEAR = 20;

    private static readonly Vector3 innerArmRootOffset = new(-12, 150, 0);
    private static readonly Vector3 outerArmRootOffset = new(10, 134, 0);
    private static readonly Detector gunDetector = new FrankensteinGunDetector(VanillaProjectileID.bullet);
    private static readonly Detector missileDetector = new FrankensteinGunDetector(VanillaProjectileID.missile);

    /// <summary>
    /// The gun takes the nearest along X, the missile the farthest.
    /// </summary>
    public static Entity? FindGunTarget(Entity boss) =>
        gunDetector.DetectEntityWithTheLeast(boss, target => MathF.Abs(target.GetCenter().X - boss.Position.X));
    public static Entity? FindMissileTarget(Entity boss) =>
        missileDetector.DetectEntityWithTheMost(boss, target => MathF.Abs(target.GetCenter().X - boss.Position.X));
    public static Entity? FindPunchTarget(Entity boss) => boss.Level.FindFirstEntity(target => IsPunchable(boss, target));
    /// <summary>
    /// Tnt passes IsShockable by its kind alone, so a single one, even behind the boss, is enough
    /// for a result.
    /// </summary>
    public static Entity? FindShockingTarget(Entity boss) => boss.Level.FindFirstEntity(target => IsShockable(boss, target));

    public static bool IsPunchable(Entity boss, Entity target) =>
        target.IsVulnerableEntity()
        && boss.IsHostile(target)
        && Detection.IsAheadOfRange(target, boss, PUNCH_NEAR, PUNCH_FAR)
        && Detection.IsInSameRow(boss, target);

    /// <summary>Gunpowder always, whoever it belongs to.</summary>
    public static bool IsShockable(Entity boss, Entity target) =>
        target.IsEntityOf(VanillaContraptionID.tnt)
        || target.Type == EntityTypes.PLANT && boss.IsHostile(target) && Detection.IsAheadOf(target, boss, SHOCK_NEAR) && target.CanDeactive();

    private static void Aim(Entity boss)
    {
        SetGunDirection(boss, Follow(boss, GetGunDirection(boss), boss.State == STATE_GUN));
        SetMissileDirection(boss, Follow(boss, GetMissileDirection(boss), IsAimingMissile(boss)));
    }

    private static Vector3 Follow(Entity boss, Vector3 direction, bool aiming)
    {
        var wanted = aiming && boss.Target is { } target
            ? (target.GetCenter() - (boss.Position + innerArmRootOffset)).Normalized
            : boss.GetFacingDirection();
        // Takes 30% of the remaining turn per call, so about 17% is left after five. A mix of two
        // directions can be shorter than 1; FireBullet normalizes it before use.
        return Vector3.Lerp(direction, wanted, ARM_TURN);
    }

    /// <summary>
    /// Once the missile is off, the arm turns back to the facing direction.
    /// </summary>
    private static bool IsAimingMissile(Entity boss) =>
        boss.State == STATE_MISSILE && stateMachine.GetSubState(boss) == SUBSTATE_MISSILE_AIM;

    private static float GetArmAngle(Entity boss, Vector3 direction)
    {
        // Measured relative to the facing, so both sides share the same angles: straight ahead is
        // 0, ahead and up 45, ahead and down -45, which is returned as 315.
        var ahead = direction.X * boss.GetFacingX();
        // More than a shortcut: an X of 0 times a facing of -1 is negative zero, and Atan2(0, -0)
        // would give 180 degrees.
        if (ahead == 0 && direction.Y == 0)
            return 0;
        var angle = float.RadiansToDegrees(MathF.Atan2(direction.Y, ahead));
        return angle < 0 ? angle + 360 : angle;
    }

    public static Vector3 GetGunDirection(Entity boss) => boss.GetBehaviourField(ID, PROP_GUN_DIRECTION);
    /// <summary>
    /// Keeps the drawn arm in step with the stored direction; writing the field alone would leave
    /// the animation behind.
    /// </summary>
    public static void SetGunDirection(Entity boss, Vector3 value)
    {
        boss.SetBehaviourField(ID, PROP_GUN_DIRECTION, value);
        boss.SetAnimationFloat("InnerArmAngle", GetArmAngle(boss, value));
    }

    public static Vector3 GetMissileDirection(Entity boss) => boss.GetBehaviourField(ID, PROP_MISSILE_DIRECTION);
    public static void SetMissileDirection(Entity boss, Vector3 value)
    {
        boss.SetBehaviourField(ID, PROP_MISSILE_DIRECTION, value);
        boss.SetAnimationFloat("OuterArmAngle", GetArmAngle(boss, value));
    }
}
