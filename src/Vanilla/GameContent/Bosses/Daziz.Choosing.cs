/*
 * Chooses the state that follows idling and holds the checks and flip speeds shared with the
 * attacks. GetNextState tries its options in a fixed order, and the first that fits wins. The
 * Should methods ask whether a move is worth making, the Can methods whether there is room for it.
 * Flip sets the velocity for a jump, with a sideways part that changes her lane.
 */
namespace Lumo.Vanilla.GameContent.Bosses;

// What she does next, and where she goes for it.
public partial class Daziz
{
    private const float FLIP_TIME = 16.6f;
    private const float FLIP_SPEED = 10;

    private static readonly Detector hammerCheckDetector = new DazizDetector(DazizDetector.MODE_DETECT);
    /// <summary>
    /// The hammer asks three modes in turn: one to pick a target before the leap, this one for what
    /// is struck, and the next to decide on the bomb.
    /// </summary>
    private static readonly Detector hammerSmashDetector = new DazizDetector(DazizDetector.MODE_SMASH);
    private static readonly Detector hammerPlaceBombDetector = new DazizDetector(DazizDetector.MODE_PLACE_BOMB);
    private static readonly Detector gapBombDetector = new DazizDetector(DazizDetector.MODE_GAP_BOMB);
    private static readonly Detector cameraDetector = new DazizDetector(DazizDetector.MODE_CAMERA);

    /// <summary>
    /// After danmaku the order is camera, hammer, gap bomb, flip, danmaku; after camera it starts
    /// at hammer. After hammer only gap bomb is tried before danmaku. Any other previous state
    /// leads to danmaku.
    /// </summary>
    private static int GetNextState(Entity boss, int previous)
    {
        if (previous is not (STATE_DANMAKU or STATE_CAMERA or STATE_HAMMER))
            return STATE_DANMAKU;
        if (previous == STATE_DANMAKU && ShouldCamera(boss))
            return STATE_CAMERA;
        // Stores the search result even when it is null, so an old target does not linger;
        // HammerState reads it for the leap.
        if (previous != STATE_HAMMER && (boss.Target = FindHammerTarget(boss)).ExistsAndAlive())
            return STATE_HAMMER;
        if (ShouldGapBomb(boss))
            return STATE_GAP_BOMB;
        if (previous == STATE_HAMMER)
            return STATE_DANMAKU;
        if (ShouldFrontFlip(boss) && CanFrontflip(boss))
            return STATE_FRONTFLIP;
        return ShouldBackflip(boss) && CanBackflip(boss) ? STATE_BACKFLIP : STATE_DANMAKU;
    }

    public static bool ShouldCamera(Entity boss) => cameraDetector.DetectEntityCount(boss) >= CAMERA_ENEMY_COUNT;
    /// <summary>
    /// The nearest along X wins; distance in Z does not count.
    /// </summary>
    public static Entity? FindHammerTarget(Entity boss) =>
        hammerCheckDetector.DetectEntityWithTheLeast(boss, target => MathF.Abs(target.Position.X - boss.Position.X));
    public static bool ShouldGapBomb(Entity boss) =>
        !Detection.IsAheadOfColumn(boss, GetBackColumn(boss, 0)) && gapBombDetector.DetectEntityCount(boss) >= GAP_BOMB_ENEMY_COUNT;
    public static bool ShouldFrontFlip(Entity boss) => Detection.IsBehindOfColumn(boss, boss.Level.GetMaxColumnCount() / 2);
    public static bool ShouldBackflip(Entity boss) => Detection.IsAheadOfOrAtColumn(boss, boss.Level.GetMaxColumnCount() / 2);
    public static bool CanFrontflip(Entity boss) => Detection.IsBehindOfColumn(boss, boss.GetMirroredColumn(1, false));
    public static bool CanBackflip(Entity boss) => Detection.IsAheadOfColumn(boss, GetBackColumn(boss, 1));

    private static int GetBackColumn(Entity boss, int column) => boss.GetMirroredColumn(column, true);

    /// <summary>The speed that carries her into the lane beside hers while she is in the air.</summary>
    public static float GetChangeAdjacentLaneZSpeed(Entity boss)
    {
        var lane = boss.GetLane();
        var last = boss.Level.GetMaxLaneCount() - 1;
        // With five lanes, lane 0 goes to 1, lane 4 to 3, and lane 2 to 1 or 3, as Next(2) * 2 - 1
        // is -1 or 1. With a single lane the clamp brings the target back to 0.
        var target = lane < 1 ? lane + 1 : lane >= last ? lane - 1 : lane + boss.RNG.Next(2) * 2 - 1;
        return GetChangeLaneZSpeed(boss, Math.Clamp(target, 0, last));
    }

    public static float GetChangeLaneZSpeed(Entity boss, int lane) => GetChangeZSpeed(boss, boss.Level.GetEntityLaneZ(lane));
    /// <summary>
    /// Spreads the distance over the flight: 83 away gives a speed of 5, and the sign gives the
    /// direction.
    /// </summary>
    public static float GetChangeZSpeed(Entity boss, float z) => (z - boss.Position.Z) / FLIP_TIME;

    /// <summary>
    /// Direction 1 goes the way she faces and -1 the other way; the upward speed is the same for
    /// both.
    /// </summary>
    private static void Flip(Entity boss, float direction) =>
        boss.Velocity = new Vector3(boss.GetFacingX() * FLIP_SPEED * direction, FLIP_SPEED, GetChangeAdjacentLaneZSpeed(boss));
}
