namespace Lumo.Vanilla.GameContent.Bosses;

public partial class TheGiant
{
    public const int BLIPPER_DURATION = 300;
    public const float BLIPPER_MOVE_SPEED = 3;

    // A round thing whose mouth is open to the left.
    private static readonly Vector2Int[] blipperBlockGridOffsets =
        [new(0, 0), new(0, 1), new(0, -1), new(1, 0), new(1, 1), new(1, -1), new(2, 1), new(2, -1)];
    private static readonly Detector blipperDetector = new DevourerEvokedDetector();

    public static bool IsBlipper(Entity boss) =>
        boss.State == STATE_BLIPPER && stateMachine.GetSubState(boss) == ShapeState.SUBSTATE_SHAPE;

    /// <summary>An evoked devourer. It is what the blipper is afraid of.</summary>
    public static bool IsBlipperGhost(Entity? entity) =>
        entity.ExistsAndAlive() && entity.IsEntityOf(VanillaContraptionID.devourer) && entity.IsEvoked();
    public static bool IsBlipperPanic(Entity boss) => IsBlipperGhost(boss.Target);
    public static Entity? GetBlipperPanicDevourer(Entity boss) =>
        boss.Level.FindFirstEntityWithTheLeast(IsBlipperGhost, ghost => (ghost.Position - boss.Position).SqrMagnitude);

    public static void KillBlipper(Entity boss)
    {
        if (!IsBlipper(boss))
            return;
        stateMachine.StartStep(boss, ShapeState.SUBSTATE_SHAPE_DEATH);
    }

    public static Vector3 GetBlipperBlockPosition(Entity boss, int index, bool atLeft)
    {
        var level = boss.Level;
        var offset = blipperBlockGridOffsets[index];
        var x = atLeft
            ? level.GetEntityColumnX(0) + level.GetGridWidth() * offset.X
            : level.GetEntityColumnX(level.GetMaxColumnCount() - 1) - level.GetGridWidth() * offset.X;
        var z = boss.Position.Z + level.GetGridHeight() * offset.Y;
        return new Vector3(x, level.GetGroundY(x, z), z);
    }

    /// <summary>Runs from cell to cell and eats.</summary>
    public class BlipperState() : ShapeState(STATE_BLIPPER, ANIMATION_STATE_BLIPPER, false, GetBlipperBlockPosition,
        new(SUBSTATE_SHAPE) { Pose = 1, Time = BLIPPER_DURATION, Start = Form, Update = UpdateBlipper, Goal = IsOver },
        new(SUBSTATE_SHAPE_DEATH)
        {
            Pose = 1,
            Time = 60,
            Sound = VanillaSoundID.blipperFail,
            Start = static giant => giant.AddBuff<TheGiantBlipperKilledBuff>(),
            Update = ShowDeath,
            Then = static giant => stateMachine.StartStep(giant, SUBSTATE_SHAPE_END),
        })
    {
        private const int STATE_ROAMING = 0;
        private const int STATE_PANIC = 1;
        private const int STATE_CAUGHT = 2;
        private const int ROTATION_CAUGHT = 4;
        private const float START_PITCH = 0.75f;

        private static void Form(Entity entity)
        {
            Reassemble(entity, false);
            entity.PlaySound(VanillaSoundID.blipperStart, START_PITCH);
            entity.AddBuff<TheGiantBlipperBuff>();
            FindBlipperTarget(entity);
        }

        private static bool IsOver(Entity entity) =>
            entity.IsDead || stateMachine.GetSubStateTimer(entity).Expired && !IsBlipperPanic(entity);

        private static void ShowDeath(Entity entity)
        {
            entity.SetAnimationInt("BlipperRotation", ROTATION_CAUGHT);
            entity.SetAnimationInt("BlipperState", STATE_CAUGHT);
        }

        private static void UpdateBlipper(Entity entity)
        {
            var index = GetTargetGridIndex(entity);
            var way = entity.Level.GetEntityGridPositionByIndex(index) - entity.Position;
            if (entity.MoveOrthogonally(index, BLIPPER_MOVE_SPEED))
                FindBlipperTarget(entity);
            entity.SetAnimationInt("BlipperRotation", GetMoveRotation(way));
            entity.SetAnimationInt("BlipperState", IsBlipperPanic(entity) ? STATE_PANIC : STATE_ROAMING);
        }

        public static void FindBlipperTarget(Entity entity)
        {
            LawnGrid? next;
            if (GetBlipperPanicDevourer(entity) is { } ghost)
            {
                entity.Target = ghost;
                next = entity.GetEvadeTargetGrid(ghost);
            }
            else
            {
                entity.Target = blipperDetector.DetectEntityWithTheLeast(entity, target => (target.Position - entity.Position).SqrMagnitude);
                next = entity.GetChaseTargetGrid(entity.Target);
            }

            if (next is not null)
                SetTargetGridIndex(entity, next.GetIndex());
        }
    }
}
