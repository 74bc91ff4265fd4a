/*
 * Ties a beam to its parent: the near end follows the parent, while the far end is a stored
 * destination that the swipe state moves. Init starts the expand state and puts the destination at
 * the centre of column 0 in the laser's lane. Update then follows the parent, runs the state
 * machine and passes the destination to the model, in that order, so the model shows this tick's
 * sweep.
 */
namespace Lumo.Vanilla.GameContent.Effects;

/// <summary>Sweeps along its lane and turns the free cells to gold.</summary>
[AutoEntityBehaviourDefinition(VanillaEffectNames.pagodaLaser)]
public partial class PagodaLaser : EntityBehaviourDefinition
{
    public const int STATE_EXPAND = 10000;
    public const int STATE_SWIPE = 10001;
    public const int STATE_SUBTRACT = 10002;

    public static readonly Vector3 POSITION_OFFSET = new(0, 16, 0);
    public static readonly VanillaEntityPropertyMeta<Vector3> PROP_SCALE_MULTIPLIER = new("scale_multiplier");
    public static readonly VanillaEntityPropertyMeta<Vector3> PROP_DESTINATION = new("dest");

    /// <summary>
    /// Shared by all lasers, so per-laser data must be kept on the entity and not in the states.
    /// </summary>
    private static readonly PagodaLaserStateMachine stateMachine = new();

    /// <summary>
    /// Multiplies the display scale by the stored width, so the states can thin the beam without
    /// overwriting its base scale.
    /// </summary>
    public PagodaLaser(string nsp, string name) : base(nsp, name) =>
        AddModifier(new Vector3Modifier(EngineEntityProps.DISPLAY_SCALE, NumberOperator.Multiply, PROP_SCALE_MULTIPLIER, 0));

    public override void Init(Entity entity)
    {
        base.Init(entity);
        entity.PlaySound(VanillaSoundID.sweepingBeam);
        stateMachine.Init(entity);
        stateMachine.StartState(entity, STATE_EXPAND);
        var level = entity.Level;
        var (x, z) = (level.GetColumnCenterX(0), level.GetLaneCenterZ(entity.GetLane()));
        SetDestination(entity, new Vector3(x, level.GetGroundY(x, z), z));
        entity.SetModelProperty("Dest", GetDestination(entity));
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        // Must come before the position is read from the parent; a laser without a living parent
        // is removed at once.
        if (!entity.Parent.ExistsAndAlive())
        {
            entity.Remove();
            return;
        }
        entity.Position = entity.Parent.Position + POSITION_OFFSET;
        stateMachine.UpdateAI(entity);
        stateMachine.UpdateLogic(entity);
        entity.SetModelProperty("Dest", GetDestination(entity));
    }

    /// <summary>
    /// A cell holding anything is left alone, and so is one already disabled.
    /// </summary>
    public static bool CanDisableGrid(LawnGrid grid) => grid.IsEmpty() && !grid.IsDisabled();
    public static void DisableGrid(LawnGrid grid) => grid.AddBuff(VanillaBuffID.Grid.goldenGrid);
    public static Vector3 GetDestination(Entity entity) => entity.GetBehaviourField(PROP_DESTINATION);
    public static void SetDestination(Entity entity, Vector3 value) => entity.SetBehaviourField(PROP_DESTINATION, value);
}
