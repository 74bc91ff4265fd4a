/*
 * Works out the starting velocity that carries a throw from source to target under constant
 * gravity, given either the height of its turning point or its flight time.
 */
namespace Lumo.Vanilla.Projectiles;

public static partial class VanillaProjectileExt
{
    /// <summary>The velocity of a throw whose highest point is at the given height. Usually the target lies behind that point.</summary>
    public static Vector3 GetLobVelocity(Vector3 source, Vector3 target, float maxY, float gravity, bool passesMaxY = true)
    {
        var height = maxY - source.Y;
        var drop = target.Y - source.Y;
        CheckLob(height, drop, gravity);

        var x = target.X - source.X;
        var z = target.Z - source.Z;
        var length = MathF.Sqrt(x * x + z * z);
        // With height 8, a level target and gravity 1, rising and falling take 4 each, so a target
        // 80 away in X gives speeds of 10 along and 4 up.
        var rising = MathF.Sqrt(height * 2 / gravity);
        var falling = MathF.Sqrt((height - drop) * 2 / gravity);
        // Without passesMaxY the target is met before the turning point, so the second leg is
        // taken off.
        var time = passesMaxY ? rising + falling : rising - falling;
        // Straight above or below, the throw only goes up and down.
        return length > 1e-5f && time != 0
            ? new Vector3(x / time, rising * gravity, z / time)
            : new Vector3(0, rising * gravity, 0);
    }

    /// <summary>
    /// Half of maxTime * gravity makes up for what gravity takes away during the flight; maxTime
    /// must not be zero.
    /// </summary>
    public static Vector3 GetLobVelocityByTime(Vector3 source, Vector3 target, float maxTime, float gravity) => new(
        (target.X - source.X) / maxTime,
        (target.Y - source.Y) / maxTime + maxTime * gravity * 0.5f,
        (target.Z - source.Z) / maxTime);

    private static void CheckLob(float height, float drop, float gravity)
    {
        // A negative height goes with negative gravity: the throw dips to maxY and comes back up.
        // A target exactly at maxY passes.
        switch (height)
        {
            case > 0 when drop > height:
                throw new ArgumentException("If maxY is positive, it must be greater than target.y.");
            case > 0 when gravity < 0:
                throw new ArgumentException("If maxY is positive, the gravity must be positive.");
            case 0:
                throw new InvalidOperationException("MaxY cannot be equal to source.y.");
            case < 0 when drop < height:
                throw new ArgumentException("If maxY is negative, it must be less than target.y.");
            case < 0 when gravity > 0:
                throw new ArgumentException("If maxY is negative, the gravity must be negative.");
        }
    }
}
