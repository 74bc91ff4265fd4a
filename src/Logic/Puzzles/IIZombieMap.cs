namespace Lumo.Logic.Puzzles;

/// <summary>The board of one round of the puzzle mode, before anything stands on the lawn.</summary>
public interface IIZombieMap
{
    void InsertEntity(int column, int lane, NamespaceID entity);
    bool CanInsert(int column, int lane, NamespaceID entity);
    bool CanInsert(Vector2Int position, NamespaceID entity) => CanInsert(position.X, position.Y, entity);
    Vector2Int[] GetAllGridPositions();
    LevelEngine Level { get; }
    int Rounds { get; }
    int Columns { get; }
    int Lanes { get; }
}
