/*
 * Tells which way an entity faces and moves it between lanes by means of a ChangeLaneBuff, which
 * Start sets going, Stop halts and IsChangingLane looks for.
 */
namespace Lumo.Vanilla.Entities;

public static partial class VanillaEntityExt
{
    public static float GetFacingX(this Entity entity) => entity.IsFacingLeft() ? -1 : 1;
    public static Vector3 GetFacingDirection(this Entity entity) => entity.IsFacingLeft() ? Vector3.Left : Vector3.Right;
    /// <summary>What shooters pass the velocity of a new shot through.</summary>
    public static Vector3 ModifyProjectileVelocity(this Entity entity, Vector3 velocity) => velocity;

    public static void StartChangingLane(this Entity entity, int target) => entity.StartChangingLane(target, entity.GetChangeLaneSpeed());
    public static void StartChangingLane(this Entity entity, int target, float speed)
    {
        // Callers may pass a lane off the board; it is clamped to the nearest one. A buff already
        // present is started anew from the current lane.
        target = Math.Clamp(target, 0, entity.Level.GetMaxLaneCount() - 1);
        var source = entity.GetLane();
        var buff = entity.GetFirstBuff<ChangeLaneBuff>() ?? entity.AddBuff<ChangeLaneBuff>();
        ChangeLaneBuff.Start(buff, target, source, speed);
    }

    public static void StopChangingLane(this Entity entity)
    {
        if (entity.GetFirstBuff<ChangeLaneBuff>() is { } buff)
            ChangeLaneBuff.Stop(buff);
    }

    public static bool IsChangingLane(this Entity entity) => entity.HasBuff<ChangeLaneBuff>();

    /// <summary>
    /// At either edge only one neighbour is left. In between, Next(2) gives 0 or 1, which becomes
    /// -1 or 1. On a board with a single lane the target 1 is clamped back to 0.
    /// </summary>
    public static void RandomChangeAdjacentLane(this Entity entity, RandomGenerator rng)
    {
        var lane = entity.GetLane();
        if (lane < 1)
            entity.StartChangingLane(lane + 1);
        else if (lane >= entity.Level.GetMaxLaneCount() - 1)
            entity.StartChangingLane(lane - 1);
        else
            entity.StartChangingLane(lane + rng.Next(2) * 2 - 1);
    }
}
