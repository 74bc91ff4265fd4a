/*
 * Names a cell as a cause by its index in the level, with the definition given when the record was
 * made. GetTarget finds the cell again through the level, while the entity and the parent are
 * null. Both fields are readonly, so the hash cannot change while a record is a dictionary key.
 */
namespace Lumo.Engine.Grids;

/// <summary>A lawn cell as the source of something.</summary>
public class GridSourceReference : ILevelSourceReference
{
    private readonly NamespaceID? definitionID;
    private readonly int index;

    public GridSourceReference(int index, NamespaceID? definitionID)
    {
        this.index = index;
        this.definitionID = definitionID;
    }

    public GridSourceReference(LawnGrid grid) : this(grid.GetIndex(), grid.Definition.GetID()) { }
    public GridSourceReference(LevelEngine level, SerializableGridSourceReference seri) : this(seri.index, seri.definitionID) { }

    public ILevelSourceReference? Parent => null;
    public int Faction => 0;
    public NamespaceID? DefinitionID => definitionID;
    /// <summary>
    /// A cell index, not an entity ID: cell 5 and entity 5 give the same number, and only the type
    /// of the reference tells them apart.
    /// </summary>
    public long ID => index;

    public ILevelSourceReference Clone() => new GridSourceReference(index, definitionID);
    public Entity? GetEntity(LevelEngine level) => null;
    public ILevelSourceTarget? GetTarget(LevelEngine level) => level.GetGrid(index);
    public ISerializableSourceReference ToSerializable() =>
        new SerializableGridSourceReference { definitionID = definitionID, index = index };

    public static bool operator ==(GridSourceReference? a, GridSourceReference? b) => a is null ? b is null : a.Equals(b);
    public static bool operator !=(GridSourceReference? a, GridSourceReference? b) => !(a == b);

    /// <summary>The same cell, whatever its kind was.</summary>
    public override bool Equals(object? obj) => obj is GridSourceReference other && other.index == index;
    /// <summary>
    /// ID is the index widened to long, so the hash rests on the same number that Equals compares.
    /// </summary>
    public override int GetHashCode() => ID.GetHashCode();
}
