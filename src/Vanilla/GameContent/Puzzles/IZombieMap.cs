/*
 * Collects the pieces of a board as entries before anything exists in the level. Layouts add
 * entries and query them by cell, and Apply then spawns them all. Several entries may hold the
 * same cell as long as their grid layers differ.
 */
namespace Lumo.Vanilla.GameContent.Puzzles;

/// <summary>What will stand on the lawn of one round.</summary>
public class IZombieMap(LevelEngine level, int columns, int lanes, int rounds) : IIZombieMap
{
    private readonly List<IZombieMapEntry> entries = [];

    public LevelEngine Level { get; } = level;
    public int Columns { get; } = columns;
    public int Lanes { get; } = lanes;
    public int Rounds { get; } = rounds;

    public void InsertEntity(int column, int lane, NamespaceID entity)
    {
        // A cell off the board or an unknown entity is dropped without an error. Occupied cells
        // are not checked here; that is what CanInsert answers.
        if (column < 0 || lane < 0 || column >= Columns || lane >= Lanes || Level.Content.GetEntityDefinition(entity) is not { } definition)
            return;
        entries.Add(new IZombieMapEntry(column, lane, entity, definition.GetGridLayersToTake()));
    }

    public bool CanInsert(Vector2Int position, NamespaceID entity) => CanInsert(position.X, position.Y, entity);

    /// <summary>Whether no one there takes a grid layer that the entity needs.</summary>
    public bool CanInsert(int column, int lane, NamespaceID entity)
    {
        if (column >= Columns || Level.Content.GetEntityDefinition(entity) is not { } definition)
            return false;
        var layers = definition.GetGridLayersToTake();
        // An entity that takes no layers fits anywhere, and an entry without layers blocks
        // nothing. Otherwise one shared layer with any entry in the cell is enough to refuse.
        return layers is null
            || !entries.Exists(entry => entry.IsAt(column, lane) && entry.takenLayers is { } taken && taken.Intersect(layers).Any());
    }

    public IZombieMapEntry[] GetEntriesAt(Vector2Int position) => GetEntriesAt(position.X, position.Y);
    public IZombieMapEntry[] GetEntriesAt(int column, int lane) => [.. entries.Where(entry => entry.IsAt(column, lane))];
    public IZombieMapEntry? GetEntry(Vector2Int position) => GetEntry(position.X, position.Y);
    /// <summary>
    /// Where entries share a cell, the one inserted first is returned; GetEntriesAt gives them all.
    /// </summary>
    public IZombieMapEntry? GetEntry(int column, int lane) => entries.Find(entry => entry.IsAt(column, lane));

    public Vector2Int[] GetAllGridPositions()
    {
        var positions = new Vector2Int[Columns * Lanes];
        // Runs lane by lane: with 5 columns, index 7 becomes column 2, lane 1.
        for (var i = 0; i < positions.Length; i++)
            positions[i] = new Vector2Int(i % Columns, i / Columns);
        return positions;
    }

    public void Apply()
    {
        // Spawns in the order of insertion. The entries are kept, so a second call would spawn
        // everything again.
        foreach (var entry in entries)
            entry.Apply(Level);
    }
}
