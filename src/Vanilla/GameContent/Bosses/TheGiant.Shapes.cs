/*
 * Holds the frame that the giant's block shapes share. A ShapeState curls up, sends eight blocks
 * to the places its subclass gives, runs the subclass's own shape step, then sends eight blocks to
 * the opposite end and combines there. The subclass supplies the shape step and the death step and
 * must number them SUBSTATE_SHAPE and SUBSTATE_SHAPE_DEATH. GetMoveRotation turns a direction of
 * movement into a number for the animation.
 */
namespace Lumo.Vanilla.GameContent.Bosses;

public partial class TheGiant
{
    // Turns of both: to the left, up, to the right, down on the picture.
    private const int ROTATION_LEFT = 0;
    private const int ROTATION_UP = 1;
    private const int ROTATION_RIGHT = 2;
    private const int ROTATION_DOWN = 3;

    /// <summary>
    /// The longer of X and Z wins, a tie goes to X, and Y is ignored. (3, 0, -5) gives
    /// ROTATION_DOWN, while a zero vector ends up as ROTATION_LEFT.
    /// </summary>
    private static int GetMoveRotation(Vector3 direction)
    {
        if (MathF.Abs(direction.Z) > MathF.Abs(direction.X))
            return direction.Z < 0 ? ROTATION_DOWN : ROTATION_UP;
        return direction.X > 0 ? ROTATION_RIGHT : ROTATION_LEFT;
    }

    /// <summary>Out of eight blocks it becomes something else at one end of the lawn, and itself again at the other.</summary>
    public abstract class ShapeState(
        int state, int animationState, bool formsAtLeft, Func<Entity, int, bool, Vector3> getBlockPosition, StateStep shape, StateStep death)
        : SteppedState(state, animationState,
        [
            new(SUBSTATE_CURL) { Time = 10 },
            new(SUBSTATE_FORM) { Time = 30, Start = giant => Curl(giant, formsAtLeft, getBlockPosition), Goal = HaveBlocksArrived },
            shape,
            new(SUBSTATE_SHAPE_END) { Pose = 1, Time = 30, Start = giant => EndShape(giant, !formsAtLeft), Goal = HaveBlocksArrived },
            new(SUBSTATE_COMBINE)
            {
                Time = GATHER_TIME,
                Start = GatherBlocks,
                Then = giant => Combine(giant, !formsAtLeft, SUBSTATE_REFORMED),
            },
            new(SUBSTATE_REFORMED) { Pose = 2, Time = 30, Then = ReformToIdle },
            death,
        ])
    {
        public const int SUBSTATE_CURL = 0;
        public const int SUBSTATE_FORM = 1;
        public const int SUBSTATE_SHAPE = 2;
        public const int SUBSTATE_SHAPE_END = 3;
        public const int SUBSTATE_COMBINE = 4;
        // Not the same number as IdleState.SUBSTATE_REFORMED, which is 1. Inside a shape the plain
        // name means this one.
        public const int SUBSTATE_REFORMED = 5;
        public const int SUBSTATE_SHAPE_DEATH = 6;

        private const int BLOCK_COUNT = 8;
        private const int REST_TIME = 30;

        private static void Curl(Entity entity, bool atLeft, Func<Entity, int, bool, Vector3> getBlockPosition)
        {
            SetInactive(entity, true);
            for (var i = 0; i < BLOCK_COUNT; i++)
            {
                // A block that could not be spawned is skipped, so a shape must cope with fewer
                // than eight.
                if (SendBlock(entity, GetZombieBlockPosition(entity, i, atLeft), getBlockPosition(entity, i, atLeft)) is { } block)
                    ZombieBlock.SetMoveCooldown(block, REST_TIME);
            }

            SpawnDarkHole(entity);
            entity.Position = GetCombinePosition(entity, false);
        }

        // Clears up after either shape, so it takes off the buffs and tails of both. The old
        // blocks go before the new ones are sent out.
        private static void EndShape(Entity entity, bool atLeft)
        {
            RemoveAllZombieBlocks(entity);
            RemoveAllSnakeTails(entity);
            entity.RemoveBuffs<TheGiantSnakeBuff>();
            entity.RemoveBuffs<TheGiantBlipperBuff>();
            entity.RemoveBuffs<TheGiantBlipperKilledBuff>();
            for (var i = 0; i < BLOCK_COUNT; i++)
                SendBlock(entity, entity.Position, GetZombieBlockPosition(entity, i, atLeft));
            SpawnDarkHole(entity);
            SetInactive(entity, true);
            // Moved last, because the blocks above start from the position where the shape ended.
            entity.Position = GetCombinePosition(entity, atLeft);
        }

        // Spawns at the giant's position and then gives the block its real start and target.
        // Returns null if the spawn fails.
        private static Entity? SendBlock(Entity entity, Vector3 start, Vector3 target)
        {
            if (SpawnZombieBlock(entity, entity.Position) is not { } block)
                return null;
            ZombieBlock.SetMode(block, ZombieBlock.MODE_TRANSFORM);
            ZombieBlock.SetStartPosition(block, start);
            ZombieBlock.SetTargetPosition(block, target);
            return block;
        }
    }
}
