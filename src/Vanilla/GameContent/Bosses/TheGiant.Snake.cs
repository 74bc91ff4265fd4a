/*
 * Runs the giant as a snake that hunts blocks across the lawn. Form puts the head on the first
 * block and makes tails of the next ones; from then on UpdateSnake moves tail and head each
 * update, and FindSnakeTarget eats, picks new food and sets the next grid whenever a grid is
 * reached. The boss entity is the head and keeps the list of tails, while parent and child links
 * give their order. The shape ends when the snake is full or dead, or through KillSnake.
 */
namespace Lumo.Vanilla.GameContent.Bosses;

public partial class TheGiant
{
    public const float SNAKE_MOVE_SPEED = 6;
    public const int SNAKE_COMBINE_ZOMBIE_BLOCK_COUNT = 3;

    private const int MAX_SNAKE_TAILS = 6;
    private const float SPARE_BLOCK_HEIGHT = 600;

    public static bool IsSnake(Entity boss) => boss.State == STATE_SNAKE && stateMachine.GetSubState(boss) == ShapeState.SUBSTATE_SHAPE;
    /// <summary>
    /// The two substates form one pattern, so the state test covers both of them.
    /// </summary>
    public static bool CanAttractByBlackhole(Entity boss) =>
        boss.State == STATE_SNAKE && stateMachine.GetSubState(boss) is ShapeState.SUBSTATE_SHAPE or ShapeState.SUBSTATE_SHAPE_DEATH;

    /// <summary>
    /// Does nothing unless the snake is fully formed, so a second call during the death step does
    /// not start that step again.
    /// </summary>
    public static void KillSnake(Entity boss)
    {
        if (!IsSnake(boss))
            return;
        stateMachine.StartStep(boss, ShapeState.SUBSTATE_SHAPE_DEATH);
    }

    /// <summary>
    /// The spawner is the boss that keeps the list; the parent is the piece in front, either the
    /// head or another tail. The link is set in both directions, and nothing is recorded if the
    /// spawn fails.
    /// </summary>
    public static Entity? SpawnSnakeTail(Entity spawner, Vector3 position, Entity parent)
    {
        if (spawner.SpawnWithParams(VanillaBossID.theGiantSnakeTail, position) is not { } tail)
            return null;
        tail.SetParent(parent);
        TheGiantSnakeTail.SetChildTail(parent, new EntityID(tail));
        AddSnakeTail(spawner, new EntityID(tail));
        return tail;
    }

    public static void AddSnakeTail(Entity boss, EntityID tail)
    {
        if (GetSnakeTails(boss) is { } tails)
            tails.Add(tail);
        else
            SetSnakeTails(boss, [tail]);
    }

    public static void RemoveAllSnakeTails(Entity boss)
    {
        // Walks over a copy, so the list may change while tails are being removed.
        foreach (var tail in GetSnakeTails(boss)?.ToArray() ?? [])
        {
            if (tail.GetEntity(boss.Level) is { } entity && entity.Exists())
                entity.Remove();
        }

        ClearSnakeTails(boss);
    }

    /// <summary>
    /// Only takes the ID off the list and leaves the entity alone, as ClearSnakeTails does.
    /// RemoveAllSnakeTails removes the entities too.
    /// </summary>
    public static void RemoveSnakeTail(Entity boss, EntityID tail) => GetSnakeTails(boss)?.Remove(tail);
    public static bool HasSnakeTail(Entity boss, EntityID tail) => GetSnakeTails(boss)?.Contains(tail) == true;
    public static void ClearSnakeTails(Entity boss) => GetSnakeTails(boss)?.Clear();

    /// <summary>One below the other. Those that are not needed fly up out of the way.</summary>
    public static Vector3 GetSnakeBlockPosition(Entity boss, int index, bool atLeft)
    {
        var level = boss.Level;
        // Fills a column lane by lane before it starts the next. With 5 lanes and 9 columns, index
        // 6 is lane 1 of column 1 from the left, or of column 7 when counted from the right; being
        // past the first 3, it is also raised by 600.
        var column = index / level.GetMaxLaneCount();
        var position = level.GetEntityGridPosition(atLeft ? column : level.GetMaxColumnCount() - 1 - column, index % level.GetMaxLaneCount());
        return index < SNAKE_COMBINE_ZOMBIE_BLOCK_COUNT ? position : position + new Vector3(0, SPARE_BLOCK_HEIGHT, 0);
    }

    /// <summary>Grows with every block that it eats, until it bites itself.</summary>
    public class SnakeState() : ShapeState(STATE_SNAKE, ANIMATION_STATE_SNAKE, true, GetSnakeBlockPosition,
        new(SUBSTATE_SHAPE) { Pose = 1, Start = Form, Update = UpdateSnake, Goal = static giant => false },
        new(SUBSTATE_SHAPE_DEATH)
        {
            Pose = 1,
            Time = 30,
            Sound = VanillaSoundID.blipperFail,
            Update = static giant => giant.SetAnimationInt("SnakeState", STATE_BITTEN),
            Then = static giant => stateMachine.StartStep(giant, SUBSTATE_SHAPE_END),
        })
    {
        private const int STATE_ROAMING = 0;
        private const int STATE_BITTEN = 1;
        private const float FOOD_HEIGHT = 800;

        private static void Form(Entity entity)
        {
            var blocks = GetZombieBlocks(entity) ?? [];
            var last = entity;
            for (var i = 0; i < Math.Min(blocks.Count, SNAKE_COMBINE_ZOMBIE_BLOCK_COUNT); i++)
            {
                if (blocks[i].GetEntity(entity.Level) is not { } block || !block.Exists())
                    continue;
                if (i == 0)
                    entity.Position = block.Position;
                else
                    last = SpawnSnakeTail(entity, block.Position, last) ?? last;
            }

            Reassemble(entity, false);
            entity.AddBuff<TheGiantSnakeBuff>();
            // Must come before FindSnakeTarget, which hands this index to the tails and leaves it
            // in place if no way is found.
            SetTargetGridIndex(entity, entity.GetGridIndex());
            FindSnakeTarget(entity);
        }

        // True from the seventh tail on, and false while there is no list. Three blocks make a
        // head and 2 tails, so five more blocks fill it if no tail is lost.
        public static bool IsSnakeFull(Entity entity) => GetSnakeTails(entity)?.Count > MAX_SNAKE_TAILS;

        private static void UpdateSnake(Entity entity)
        {
            if (IsSnakeFull(entity) || entity.IsDead)
            {
                stateMachine.StartStep(entity, SUBSTATE_SHAPE_END);
                return;
            }

            TheGiantSnakeTail.MoveTail(entity, SNAKE_MOVE_SPEED);
            var index = GetTargetGridIndex(entity);
            // Measured before the move. On arrival the rest of the way would be close to nothing,
            // and the index may already point to the next grid.
            var way = entity.Level.GetEntityGridPositionByIndex(index) - entity.Position;
            if (entity.MoveOrthogonally(index, SNAKE_MOVE_SPEED))
                FindSnakeTarget(entity);
            entity.SetAnimationInt("SnakeRotation", GetMoveRotation(way));
            entity.SetAnimationInt("SnakeState", STATE_ROAMING);
        }

        public static void FindSnakeTarget(Entity head)
        {
            // Eating comes first, so that the new tails already block their grids when the way is
            // chosen.
            EatBlocks(head);
            var level = head.Level;
            head.Target = level.FindFirstEntityWithTheLeast(
                static entity => entity.IsEntityOf(VanillaEffectID.zombieBlock), block => (block.Position - head.Position).SqrMagnitude)
                ?? SpawnZombieBlockAtRandomGrid(head);
            var next = head.GetChaseTargetGrid(head.Target, GridValidator);
            // The tails get the head's old grid, so this has to run before the index is
            // overwritten.
            TheGiantSnakeTail.PassTargetGrids(head, GetTargetGridIndex(head));
            if (next is not null)
                SetTargetGridIndex(head, next.GetIndex());
        }

        private static void EatBlocks(Entity head)
        {
            foreach (var block in GetGridZombieBlocks(head))
            {
                block.Remove();
                head.PlaySound(VanillaSoundID.blipperKill);
                // Looked up anew for every block, because each new tail becomes the parent of the
                // next.
                var tail = TheGiantSnakeTail.FindTail(head);
                SpawnSnakeTail(head, tail.Position, tail);
            }
        }

        private static Entity[] GetGridZombieBlocks(Entity head) => head.Level.FindEntities(block =>
            block.IsEntityOf(VanillaEffectID.zombieBlock)
            && ZombieBlock.GetMode(block) == ZombieBlock.MODE_SNAKE_FOOD
            && block.GetGridPosition() == head.GetGridPosition());

        // Drops food from above onto a random grid without a tail. Returns null if tails cover
        // every grid or the spawn fails, which leaves the head without a target.
        private static Entity? SpawnZombieBlockAtRandomGrid(Entity head)
        {
            var free = head.Level.GetAllGrids().OfType<LawnGrid>().Where(static grid => !GridHasTail(grid.Level, new(grid.Column, grid.Lane))).ToArray();
            if (free.Length == 0)
                return null;
            var position = free.Random(head.RNG).GetEntityPosition();
            if (SpawnZombieBlock(head, position with { Y = FOOD_HEIGHT }) is not { } block)
                return null;
            ZombieBlock.SetMode(block, ZombieBlock.MODE_SNAKE_FOOD);
            ZombieBlock.SetStartPosition(block, position);
            return block;
        }

        private static bool GridValidator(Entity head, Vector2Int position) =>
            head.Level.ValidateGridOutOfBounds(position) && !GridHasTail(head.Level, position);

        // Counts every snake tail in the level, whichever boss it belongs to.
        private static bool GridHasTail(LevelEngine level, Vector2Int position) =>
            level.EntityExists(entity => entity.IsEntityOf(VanillaBossID.theGiantSnakeTail) && entity.GetGridPosition() == position);
    }
}
