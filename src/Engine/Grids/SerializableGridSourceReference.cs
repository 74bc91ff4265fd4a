/*
 * Keeps a cell source as its index and definition, which ToDeserialized copies into a new
 * GridSourceReference without consulting the level.
 */
namespace Lumo.Engine.Grids;

/// <summary>A saved cell source.</summary>
public class SerializableGridSourceReference : ISerializableSourceReference
{
    public NamespaceID? definitionID;
    public int index;

    public ILevelSourceReference ToDeserialized(LevelEngine level) => new GridSourceReference(level, this);
}
