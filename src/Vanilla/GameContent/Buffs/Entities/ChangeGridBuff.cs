/*
 * Moves an entity across the grid by covering a fixed share of the remaining distance in each
 * update. Start stores the target cell and that share on the buff, PostUpdate does the moving, and
 * Stop clears the entities in conflict and removes the buff. Height is left alone, so only x and z
 * change.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Entities;

/// <summary>Glides an entity to another cell, where it takes its place.</summary>
[AutoBuffDefinition("change_grid")]
public class ChangeGridBuff(string nsp, string name) : BuffDefinition(nsp, name)
{
    public static readonly VanillaBuffPropertyMeta<int> PROP_TARGET_COLUMN = new("target_column");
    public static readonly VanillaBuffPropertyMeta<int> PROP_TARGET_LANE = new("target_lane");
    public static readonly VanillaBuffPropertyMeta<float> PROP_CHANGE_SPEED_FACTOR = new("change_speed_factor", 0.5f);

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        if (buff.GetEntity() is not { } entity)
            return;
        var level = buff.Level;
        // A cell that isn't on the grid ends the move where the entity stands, without destroying
        // anything.
        if (level.GetGrid(GetTargetColumn(buff), GetTargetLane(buff)) is null)
        {
            buff.Remove();
            return;
        }

        var pivot = entity.GetGridPivotOffset();
        var position = entity.Position;
        // The pivot offset is taken off so that the entity's pivot, not its position, ends up on
        // the cell.
        var target = new Vector3(
            level.GetEntityColumnX(GetTargetColumn(buff)) - pivot.X, position.Y, level.GetEntityLaneZ(GetTargetLane(buff)) - pivot.Z);
        // With a factor of 0.5, a distance of 40 shrinks to 20, 10, 5, 2.5, 1.25 and 0.625.
        position += (target - position) * GetChangeSpeedFactor(buff);
        // The share alone never quite closes the gap, so within one unit the entity snaps to the
        // target.
        if ((target - position).SqrMagnitude <= 1)
        {
            Stop(buff);
            position = target;
        }

        entity.Position = position;
    }

    public static void Start(Buff buff, int column, int lane, float speedFactor)
    {
        SetTargetColumn(buff, column);
        SetTargetLane(buff, lane);
        SetChangeSpeedFactor(buff, speedFactor);
    }

    public static void Stop(Buff buff)
    {
        // An entity that takes no grid layers pushes nobody out.
        if (buff.GetEntity() is { } entity && entity.GetGridLayersToTake() is not null)
            entity.DestroyConflictGridEntities();
        buff.Remove();
    }

    public static int GetTargetColumn(Buff buff) => buff.GetProperty(PROP_TARGET_COLUMN);
    public static void SetTargetColumn(Buff buff, int value) => buff.SetProperty(PROP_TARGET_COLUMN, value);
    public static int GetTargetLane(Buff buff) => buff.GetProperty(PROP_TARGET_LANE);
    public static void SetTargetLane(Buff buff, int value) => buff.SetProperty(PROP_TARGET_LANE, value);
    public static float GetChangeSpeedFactor(Buff buff) => buff.GetProperty(PROP_CHANGE_SPEED_FACTOR);
    public static void SetChangeSpeedFactor(Buff buff, float value) => buff.SetProperty(PROP_CHANGE_SPEED_FACTOR, value);
}
