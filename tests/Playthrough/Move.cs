namespace Lumo.Playthrough;

/// <summary>One thing that a player does.</summary>
/// <param name="Slot">The blueprint to plant.</param>
/// <param name="Entity">What to collect, to use a starshard on, to dig up, or to aim with.</param>
public readonly record struct Move(MoveKind Kind, int Slot = 0, int Column = 0, int Lane = 0, long Entity = 0)
{
    /// <summary>Whether the blueprint comes from the belt and not from a slot.</summary>
    public bool IsFromBelt { get; init; }

    /// <summary>Whether it is taken with the trigger, so that the contraption goes off where it is put.</summary>
    public bool IsTriggered { get; init; }

    public static Move Plant(int slot, int column, int lane) => new(MoveKind.Plant, slot, column, lane);
    public static Move Lay(Entity blueprint, int column, int lane) => new(MoveKind.Lay, Column: column, Lane: lane, Entity: blueprint.ID);
    public static Move Collect(Entity pickup) => new(MoveKind.Collect, Entity: pickup.ID);
    public static Move Evoke(Entity contraption) => new(MoveKind.Evoke, Entity: contraption.ID);
    public static Move Trigger(Entity contraption) => new(MoveKind.Trigger, Entity: contraption.ID);
    public static Move Aim(Entity contraption, int column, int lane) => new(MoveKind.Aim, Column: column, Lane: lane, Entity: contraption.ID);
    public static Move Strike(Entity enemy) => new(MoveKind.Strike, Entity: enemy.ID);
    public static Move Dig(Entity contraption) => new(MoveKind.Dig, Entity: contraption.ID);
}
