namespace Lumo.Vanilla.GameContent.Bosses;

// What it is made of.
public partial class TheGiant
{
    public const int ZOMBIE_BLOCK_COLUMNS = 2;
    public const int ZOMBIE_BLOCK_MOVE_INTERVAL = 10;
    public const float DARK_HOLE_EFFECT_SCALE = 2.5f;

    private const int GATHER_TIME = 15;

    public static Entity? SpawnZombieBlock(Entity spawner, Vector3 position)
    {
        if (spawner.SpawnWithParams(VanillaEffectID.zombieBlock, position) is not { } block)
            return null;
        block.SetParent(spawner);
        AddZombieBlock(spawner, new EntityID(block));
        return block;
    }

    public static void AddZombieBlock(Entity boss, EntityID block)
    {
        if (GetZombieBlocks(boss) is { } blocks)
            blocks.Add(block);
        else
            SetZombieBlocks(boss, [block]);
    }

    /// <summary>Those that got lost do not count.</summary>
    public static bool AreAllZombieBlocksReached(Entity boss)
    {
        foreach (var block in GetZombieBlocks(boss) ?? [])
        {
            if (block.GetEntity(boss.Level) is { } entity && entity.ExistsAndAlive() && !ZombieBlock.IsReached(entity))
                return false;
        }

        return true;
    }

    public static void RemoveAllZombieBlocks(Entity boss)
    {
        foreach (var block in GetZombieBlocks(boss)?.ToArray() ?? [])
        {
            if (block.GetEntity(boss.Level) is { } entity && entity.Exists())
                entity.Remove();
        }

        GetZombieBlocks(boss)?.Clear();
    }

    public static int GetZombieBlockRightStartColumn(Entity boss) => boss.Level.GetMaxColumnCount() - ZOMBIE_BLOCK_COLUMNS;

    public static int GetZombieBlockStartColumn(Entity boss, int column, bool atLeft) =>
        atLeft ? -column : GetZombieBlockRightStartColumn(boss) + column;

    public static int GetZombieBlockEndColumn(Entity boss, int column, bool atLeft) =>
        atLeft ? GetZombieBlockRightStartColumn(boss) - column + 1 : column - 1;

    /// <summary>Two in each lane.</summary>
    public static Vector3 GetZombieBlockPosition(Entity boss, int index, bool atLeft) => boss.Level.GetEntityGridPosition(
        GetZombieBlockStartColumn(boss, index % ZOMBIE_BLOCK_COLUMNS, atLeft), index / ZOMBIE_BLOCK_COLUMNS);

    /// <summary>Where the blocks become the giant again.</summary>
    public static Vector3 GetCombinePosition(Entity boss, bool atLeft)
    {
        var (x, z) = (GetCombineX(boss, atLeft), GetCombineZ(boss));
        return new Vector3(x, boss.Level.GetGroundY(x, z), z);
    }

    public static float GetCombineX(Entity boss, bool atLeft)
    {
        var start = atLeft ? -ZOMBIE_BLOCK_COLUMNS : GetZombieBlockRightStartColumn(boss);
        return (boss.Level.GetEntityColumnX(start) + boss.Level.GetEntityColumnX(start + ZOMBIE_BLOCK_COLUMNS)) / 2;
    }

    public static float GetCombineZ(Entity boss) => boss.Level.GetLawnCenterZ();

    public static void SpawnDarkHole(Entity boss)
    {
        var param = boss.GetSpawnParams();
        param.SetProperty(EngineEntityProps.DISPLAY_SCALE, Vector3.One * DARK_HOLE_EFFECT_SCALE);
        boss.Spawn(VanillaEffectID.darkHole, boss.Position, param);
        boss.PlaySound(VanillaSoundID.odd);
    }

    public static void SetInactive(Entity boss, bool value)
    {
        boss.SetAnimationBool("Active", !value);
        if (!value)
            boss.RemoveBuffs<TheGiantInactiveBuff>();
        else if (!boss.HasBuff<TheGiantInactiveBuff>())
            boss.AddBuff<TheGiantInactiveBuff>();
    }

    /// <summary>Whole again, and ready to attack.</summary>
    public static void ReformToIdle(Entity boss)
    {
        stateMachine.StartState(boss, STATE_IDLE);
        stateMachine.SetSubState(boss, IdleState.SUBSTATE_REFORMED);
        ResetMalleable(boss);
    }

    // Asks again after a while, until all have arrived.
    private static bool HaveBlocksArrived(Entity boss)
    {
        var timer = stateMachine.GetSubStateTimer(boss);
        if (!timer.Expired)
            return false;
        if (AreAllZombieBlocksReached(boss))
            return true;
        timer.Reset();
        return false;
    }

    private static void GatherBlocks(Entity boss)
    {
        foreach (var block in GetZombieBlocks(boss) ?? [])
        {
            if (block.GetEntity(boss.Level) is not { } entity || !entity.Exists())
                continue;
            ZombieBlock.SetMode(entity, ZombieBlock.MODE_TRANSFORM);
            ZombieBlock.SetTargetPosition(entity, boss.Position);
        }
    }

    // It may have died in pieces.
    private static void Combine(Entity boss, bool flipX, int nextStep)
    {
        Reassemble(boss, flipX);
        if (boss.IsDead)
            stateMachine.StartState(boss, STATE_FAINT);
        else
            stateMachine.StartStep(boss, nextStep);
    }

    private static void Reassemble(Entity boss, bool flipX)
    {
        RemoveAllZombieBlocks(boss);
        SpawnDarkHole(boss);
        SetInactive(boss, false);
        SetFlipX(boss, flipX);
        ResetMalleable(boss);
    }

    /// <summary>Crosses the lawn as a wall two blocks thick.</summary>
    public class DisassemblyState() : SteppedState(STATE_DISASSEMBLY, ANIMATION_STATE_DISASSEMBLY,
    [
        new(SUBSTATE_CURL) { Time = 10, Then = FallApart },
        new(SUBSTATE_TO_LEFT)
        {
            Time = STEP_TIME,
            Goal = HaveBlocksArrived,
            Then = static giant => stateMachine.StartStep(giant, SUBSTATE_COMBINE),
        },
        new(SUBSTATE_TO_RIGHT) { Time = STEP_TIME, Goal = HaveBlocksArrived },
        new(SUBSTATE_COMBINE)
        {
            Time = GATHER_TIME,
            Start = GatherBlocks,
            Then = static giant => Combine(giant, AtLeft(giant), SUBSTATE_RESTORE),
        },
        new(SUBSTATE_RESTORE) { Pose = 1, Time = 30, Then = Restore },
    ])
    {
        public const int SUBSTATE_CURL = 0;
        public const int SUBSTATE_TO_LEFT = 1;
        public const int SUBSTATE_TO_RIGHT = 2;
        public const int SUBSTATE_COMBINE = 3;
        public const int SUBSTATE_RESTORE = 4;

        private const int STEP_TIME = 30;
        private const float LEAP_GRAVITY = 3;

        private static void FallApart(Entity entity)
        {
            SetInactive(entity, true);
            var atLeft = AtLeft(entity);
            stateMachine.StartStep(entity, atLeft ? SUBSTATE_TO_RIGHT : SUBSTATE_TO_LEFT);
            var lanes = entity.Level.GetMaxLaneCount();
            for (var column = 0; column < ZOMBIE_BLOCK_COLUMNS; column++)
            {
                var order = Enumerable.Range(0, lanes).Randomize(entity.RNG);
                for (var i = 0; i < lanes; i++)
                    SendBlock(entity, column, order[i], atLeft, column * lanes + i);
            }

            SpawnDarkHole(entity);
            entity.Position = GetCombinePosition(entity, !atLeft);
        }

        private static void Restore(Entity entity)
        {
            if (GetPhase(entity) == PHASE_3)
                StartChase(entity);
            else
                ReformToIdle(entity);
        }

        private static void SendBlock(Entity entity, int column, int lane, bool atLeft, int index)
        {
            var leaps = GetPhase(entity) == PHASE_2;
            // Drawn even if the block gets lost, so that the others go the same way.
            var leap = leaps ? entity.Level.GetGridWidth() * (1 + entity.RNG.Next(2)) : 0;
            if (SpawnZombieBlock(entity, entity.Position) is not { } block)
                return;
            ZombieBlock.SetMode(block, leaps ? ZombieBlock.MODE_JUMP : ZombieBlock.MODE_FLY);
            if (leaps)
            {
                block.SetGravity(LEAP_GRAVITY);
                ZombieBlock.SetJumpDistance(block, leap);
            }

            ZombieBlock.SetStartGrid(block, GetZombieBlockStartColumn(entity, column, atLeft), lane);
            ZombieBlock.SetTargetGrid(block, GetZombieBlockEndColumn(entity, column, atLeft), lane);
            ZombieBlock.SetMoveCooldown(block, STEP_TIME + ZOMBIE_BLOCK_MOVE_INTERVAL * index);
        }
    }
}
