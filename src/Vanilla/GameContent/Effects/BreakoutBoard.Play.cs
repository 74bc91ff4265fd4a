/*
 * Turns pointer actions into board movement and bounces pearls off the moving board.
 * PostPointerAction only stores a displacement for each board, cut to the field, and does not move
 * it. DeflectPearls takes a displacement and lets Deflect find the moment of contact through
 * SweptAABB, which works axis by axis with Sweep.
 */
namespace Lumo.Vanilla.GameContent.Effects;

// Where the board goes, and where it sends the pearls.
public partial class BreakoutBoard
{
    private const float MIN_X = 260;
    private const float POINTER_HEIGHT = 32;

    private void PostPointerAction(LogicCallbacks.PostPointerActionParams param, CallbackResult result)
    {
        if (Global.Level.GetLevel() is not { } level || !level.IsGameRunning())
            return;
        using var lease = ListPool<Entity>.Rent(out var boards);
        level.FindEntitiesNonAlloc(static entity => entity.IsEntityOf(ID), boards);
        foreach (var board in boards)
        {
            var goal = GetPointerGoal(board, param);
            goal = goal with
            {
                X = Math.Clamp(goal.X, MIN_X, BreakoutPearl.MAX_X),
                Z = Math.Clamp(goal.Z, level.GetGridBottomZ(), level.GetGridTopZ()),
            };
            SetBoardNextDisplacement(board, goal - board.Position);
        }
    }

    /// <summary>The mouse is where it points; a finger drags.</summary>
    private static Vector3 GetPointerGoal(Entity board, LogicCallbacks.PostPointerActionParams param)
    {
        var level = board.Level;
        if (param.type == PointerTypes.MOUSE)
            return level.ScreenToLawnPositionByY(param.screenPos, POINTER_HEIGHT);
        // Starts from the displacement already stored, so that several drags before the next move
        // add up.
        var goal = board.Position + GetBoardNextDisplacement(board);
        if (param.type != PointerTypes.TOUCH || param.phase is not (PointerPhase.Press or PointerPhase.Hold))
            return goal;
        // The finger's path is the difference of two lawn positions, the present one and the one
        // delta earlier.
        return goal + level.ScreenToLawnPositionByY(param.screenPos, POINTER_HEIGHT)
            - level.ScreenToLawnPositionByY(param.screenPos - param.delta, POINTER_HEIGHT);
    }

    private void DeflectPearls(Entity board, Vector3 displacement)
    {
        using var lease = ListPool<Entity>.Rent(out var pearls);
        board.Level.FindEntitiesNonAlloc(
            pearl => pearl.IsEntityOf(VanillaProjectileID.breakoutPearl) && pearl.IsFriendly(board) && pearl != board.Target, pearls);
        foreach (var pearl in pearls)
            Deflect(board, pearl, displacement);
    }

    private static void Deflect(Entity board, Entity pearl, Vector3 displacement)
    {
        var boardBounds = board.GetBounds();
        // Puts the box back by the displacement, to where the board's move began. Seen from the
        // board, the pearl then moves by its velocity less that displacement.
        boardBounds = new Bounds(boardBounds.Center - displacement, boardBounds.Extents);
        var pearlBounds = pearl.GetBounds();
        var velocity = pearl.Velocity - displacement;
        var time = SweptAABB(boardBounds, pearlBounds, velocity);
        if (time >= 1)
            return;
        // Adding the displacement leaves the board's view again. With the board's edge at 0 moving
        // 4 and the pearl's at 10 moving -16, contact comes at 10 / 20 = 0.5, and the pearl ends
        // at 10 - 10 + 4 = 4, right at the board's edge.
        pearl.SetCenter(pearlBounds.Center + velocity * time + displacement);
        var away = pearl.Position - board.Position;
        // A board that moves towards the pearl's side pushes it further that way.
        if (displacement.X * away.X > 0)
            away = away with { X = away.X + displacement.X };
        if (displacement.Z * away.Z > 0)
            away = away with { Z = away.Z + displacement.Z };
        // The new course depends on where the pearl is, not on how it came, and the speed is the
        // same each time.
        pearl.Velocity = (away with { Y = 0 }).Normalized * PEARL_SPEED;
        board.PlaySound(VanillaSoundID.reflection);
    }

    /// <summary>When the moving box first touches the resting one, as a share of the tick; 1 when it does not.</summary>
    public static float SweptAABB(Bounds resting, Bounds moving, Vector3 velocity)
    {
        var (entry, exit) = (float.NegativeInfinity, float.PositiveInfinity);
        Sweep(resting.Min.X, resting.Max.X, moving.Min.X, moving.Max.X, velocity.X, ref entry, ref exit);
        Sweep(resting.Min.Y, resting.Max.Y, moving.Min.Y, moving.Max.Y, velocity.Y, ref entry, ref exit);
        Sweep(resting.Min.Z, resting.Max.Z, moving.Min.Z, moving.Max.Z, velocity.Z, ref entry, ref exit);
        // The boxes touch once the last axis has entered, provided none has left by then. A
        // negative entry, as when they already overlap, counts as no hit.
        return entry is < 0 or > 1 || entry > exit ? 1 : entry;
    }

    private static void Sweep(float restingMin, float restingMax, float movingMin, float movingMax, float speed, ref float entry, ref float exit)
    {
        if (speed == 0)
        {
            // Side by side they never meet.
            if (movingMax < restingMin || movingMin > restingMax)
                entry = float.PositiveInfinity;
            return;
        }
        // Distances to first and last contact, signed like the speed: resting 0 to 10, moving 12
        // to 14 at -4 gives -2 / -4 = 0.5 and -14 / -4 = 3.5.
        var (near, far) = speed > 0 ? (restingMin - movingMax, restingMax - movingMin) : (restingMax - movingMin, restingMin - movingMax);
        entry = MathF.Max(entry, near / speed);
        exit = MathF.Min(exit, far / speed);
    }
}
