namespace Lumo.Playthrough;

/// <summary>Plants one and the same lawn: what costs nothing holds the beginning, energy behind it, then shooters column by column, and walls.</summary>
public sealed class HabitualGardener(StageGame game) : Gardener(game)
{
    protected override Move? Answer(Lane[] lanes)
    {
        if (PlantSmallShooter(lanes) is { } small)
            return small;
        // He looks up when somebody stands at the door.
        if (lanes.FirstOrDefault(static lane => lane.IsUrgent && lane.Shooters == 0) is { } open && PlantShooter(open) is { } shooter)
            return shooter;
        if (Produce(lanes) is { } producer)
            return producer;
        if (WantsProducers && !HasPlenty)
            return null;
        return lanes.OrderBy(static lane => lane.Shooters).ThenBy(static lane => lane.Index)
            .Select(PlantShooter).FirstOrDefault(static move => move is not null)
            ?? lanes.Where(lane => !HasWall(lane)).Select(lane => PlantWall(lane, WALL_COLUMN, WALL_COLUMN)).FirstOrDefault(static move => move is not null);
    }

    private Move? PlantShooter(Lane lane) =>
        GetShooters(lane).Select(kind => hand.Plant(kind, lane.Index, FIRST_SHOOTER_COLUMN, LAST_SMALL_COLUMN)).FirstOrDefault(static move => move is not null);
}
