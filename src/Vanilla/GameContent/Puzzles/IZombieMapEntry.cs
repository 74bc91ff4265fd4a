/*
 * Keeps an entity ID with its cell and grid layers, and spawns it there when the map is applied.
 */
namespace Lumo.Vanilla.GameContent.Puzzles;

/// <summary>One thing on a board.</summary>
public record IZombieMapEntry(int column, int lane, NamespaceID entity, NamespaceID[]? takenLayers)
{
    public bool IsAt(int atColumn, int atLane) => column == atColumn && lane == atLane;

    public Entity? Apply(LevelEngine level) => level.Spawn(entity, level.GetEntityGridPosition(column, lane), null);
}
