/*
 * Base for round layouts, with helpers that a subclass's Fill uses to place entities. A fill
 * helper collects the positions that pass its filter and that the map accepts for the entity, may
 * draw some of them at random, and inserts there. Positions are collected anew for each call,
 * after earlier calls have inserted, so the order of calls matters.
 */
namespace Lumo.Logic.Puzzles;

/// <summary>Which contraptions a round of the puzzle mode has, and which enemies the player gets against them.</summary>
public abstract class IZombieLayoutDefinition(string nsp, string name, int columns) : Definition(nsp, name)
{
    /// <summary>How many columns are filled, from the left.</summary>
    public int Columns { get; } = columns;
    public NamespaceID[] Blueprints { get; set; } = [];

    public sealed override string GetDefinitionType() => LogicDefinitionTypes.I_ZOMBIE_LAYOUT;

    /// <summary>Fills the board. All chance comes from the generator, so that a round can be played again.</summary>
    public abstract void Fill(IIZombieMap map, RandomGenerator rng);

    /// <summary>
    /// Does not ask CanInsert, unlike the helpers that search for free grids, so the caller has to
    /// pick a fitting position.
    /// </summary>
    protected static void Insert(IIZombieMap map, int x, int y, NamespaceID entityID) => map.InsertEntity(x, y, entityID);
    protected static void Insert(IIZombieMap map, Vector2Int position, NamespaceID entityID) => map.InsertEntity(position.X, position.Y, entityID);

    /// <summary>
    /// Positions the map refuses are skipped, so the column may end up only partly filled with this
    /// entity.
    /// </summary>
    protected static void FillColumn(IIZombieMap map, int column, NamespaceID entityID) =>
        InsertAll(map, GetFreeGrids(map, entityID, position => position.X == column), entityID);
    protected static void FillLane(IIZombieMap map, int lane, NamespaceID entityID) =>
        InsertAll(map, GetFreeGrids(map, entityID, position => position.Y == lane), entityID);

    /// <summary>One contraption after the other, each as often as told.</summary>
    protected static void RandomFill(IIZombieMap map, RandomGenerator rng, params ReadOnlySpan<(int Count, NamespaceID EntityID)> steps)
    {
        // Each step searches again after the one before has been inserted. Earlier steps get first
        // pick of the board, and later ones may place fewer than their count.
        foreach (var (count, entityID) in steps)
            RandomFill(map, entityID, count, rng);
    }

    /// <summary>
    /// The count is cut to the number of free grids, so this takes every position the map accepts.
    /// </summary>
    protected static void RandomFill(IIZombieMap map, NamespaceID entityID, RandomGenerator rng) =>
        RandomFill(map, entityID, int.MaxValue, rng);
    protected static void RandomFill(IIZombieMap map, NamespaceID entityID, int count, RandomGenerator rng) =>
        RandomFill(map, GetFreeGrids(map, entityID, static _ => true), entityID, count, rng);
    protected static void RandomFillAtLane(IIZombieMap map, int lane, NamespaceID entityID, int count, RandomGenerator rng) =>
        RandomFill(map, GetFreeGrids(map, entityID, position => position.Y == lane), entityID, count, rng);
    protected static void RandomFillAtColumn(IIZombieMap map, int column, NamespaceID entityID, int count, RandomGenerator rng) =>
        RandomFill(map, GetFreeGrids(map, entityID, position => position.X == column), entityID, count, rng);
    /// <summary>
    /// Asking for 5 with 3 grids places 3. The grids are used as given, without a CanInsert check
    /// here.
    /// </summary>
    protected static void RandomFill(IIZombieMap map, Vector2Int[] grids, NamespaceID entityID, int count, RandomGenerator rng) =>
        InsertAll(map, grids.RandomTake(Math.Min(count, grids.Length), rng), entityID);

    /// <summary>
    /// Built as an array, so all checks are done before the first insertion of the call. The map is
    /// asked only about positions that pass the filter.
    /// </summary>
    private static Vector2Int[] GetFreeGrids(IIZombieMap map, NamespaceID entityID, Func<Vector2Int, bool> filter) =>
        [.. map.GetAllGridPositions().Where(position => filter(position) && map.CanInsert(position, entityID))];

    private static void InsertAll(IIZombieMap map, IEnumerable<Vector2Int> positions, NamespaceID entityID)
    {
        foreach (var position in positions)
            Insert(map, position, entityID);
    }
}
