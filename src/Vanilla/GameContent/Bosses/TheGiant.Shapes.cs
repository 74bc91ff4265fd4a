namespace Lumo.Vanilla.GameContent.Bosses;

public partial class TheGiant
{
    // Turns of both: to the left, up, to the right, down on the picture.
    private const int ROTATION_LEFT = 0;
    private const int ROTATION_UP = 1;
    private const int ROTATION_RIGHT = 2;
    private const int ROTATION_DOWN = 3;

    private static int GetMoveRotation(Vector3 direction)
    {
        if (MathF.Abs(direction.Z) > MathF.Abs(direction.X))
            return direction.Z < 0 ? ROTATION_DOWN : ROTATION_UP;
        return direction.X > 0 ? ROTATION_RIGHT : ROTATION_LEFT;
    }

    /// <summary>Out of eight blocks it becomes something else at one end of the lawn, and itself again at the other.</summary>
    public abstract class ShapeState(int state, int animationState, bool formsAtLeft) : TimedState(state, animationState, CURL_TIME)
    {
        public const int SUBSTATE_CURL = 0;
        public const int SUBSTATE_FORM = 1;
        public const int SUBSTATE_SHAPE = 2;
        public const int SUBSTATE_SHAPE_END = 3;
        public const int SUBSTATE_COMBINE = 4;
        public const int SUBSTATE_REFORMED = 5;
        public const int SUBSTATE_SHAPE_DEATH = 6;

        private const int BLOCK_COUNT = 8;
        private const int CURL_TIME = 10;
        private const int STEP_TIME = 30;

        public override int GetAnimationSubstate(int substate) => substate switch
        {
            SUBSTATE_SHAPE or SUBSTATE_SHAPE_END or SUBSTATE_SHAPE_DEATH => 1,
            SUBSTATE_REFORMED => 2,
            _ => 0,
        };

        protected override void UpdateStep(EntityStateMachine machine, Entity entity, int step, bool over)
        {
            switch (step)
            {
                case SUBSTATE_CURL when over:
                    Curl(machine, entity);
                    break;
                case SUBSTATE_FORM when over && HaveBlocksArrived(machine, entity):
                    Form(machine, entity);
                    break;
                case SUBSTATE_SHAPE:
                    UpdateShape(machine, entity, over);
                    break;
                case SUBSTATE_SHAPE_END when over && HaveBlocksArrived(machine, entity):
                    machine.StartSubState(entity, SUBSTATE_COMBINE, GATHER_TIME);
                    GatherBlocks(entity);
                    break;
                case SUBSTATE_COMBINE when over:
                    Reassemble(entity, !formsAtLeft);
                    if (entity.IsDead)
                        machine.StartState(entity, STATE_FAINT);
                    else
                        machine.StartSubState(entity, SUBSTATE_REFORMED, STEP_TIME);
                    break;
                case SUBSTATE_REFORMED when over:
                    ReformToIdle(entity);
                    break;
                case SUBSTATE_SHAPE_DEATH:
                    ShowDeath(entity);
                    if (over)
                        EndShape(machine, entity);
                    break;
            }
        }

        private void Curl(EntityStateMachine machine, Entity entity)
        {
            SetInactive(entity, true);
            machine.StartSubState(entity, SUBSTATE_FORM, STEP_TIME);
            for (var i = 0; i < BLOCK_COUNT; i++)
            {
                if (SendBlock(entity, GetZombieBlockPosition(entity, i, formsAtLeft), GetShapeBlockPosition(entity, i)) is { } block)
                    ZombieBlock.SetMoveCooldown(block, STEP_TIME);
            }

            SpawnDarkHole(entity);
            entity.Position = GetCombinePosition(entity, false);
        }

        protected void EndShape(EntityStateMachine machine, Entity entity)
        {
            LeaveShape(entity);
            for (var i = 0; i < BLOCK_COUNT; i++)
                SendBlock(entity, entity.Position, GetZombieBlockPosition(entity, i, !formsAtLeft));
            SpawnDarkHole(entity);
            SetInactive(entity, true);
            machine.StartSubState(entity, SUBSTATE_SHAPE_END, STEP_TIME);
            entity.Position = GetCombinePosition(entity, !formsAtLeft);
        }

        private static Entity? SendBlock(Entity entity, Vector3 start, Vector3 target)
        {
            if (SpawnZombieBlock(entity, entity.Position) is not { } block)
                return null;
            ZombieBlock.SetMode(block, ZombieBlock.MODE_TRANSFORM);
            ZombieBlock.SetStartPosition(block, start);
            ZombieBlock.SetTargetPosition(block, target);
            return block;
        }

        protected abstract Vector3 GetShapeBlockPosition(Entity entity, int index);
        protected abstract void Form(EntityStateMachine machine, Entity entity);
        protected abstract void UpdateShape(EntityStateMachine machine, Entity entity, bool over);
        protected abstract void LeaveShape(Entity entity);
        protected abstract void ShowDeath(Entity entity);
    }
}
