namespace Lumo.Engine.Levels;

/// <summary>What caused a spawn, a hit or a death. It keeps what it knows, so it outlives what it names.</summary>
public interface ILevelSourceReference
{
    ILevelSourceReference Clone();

    /// <summary>The thing itself, while the level still has it.</summary>
    ILevelSourceTarget? GetTarget(LevelEngine level);

    /// <summary>What in turn caused this source.</summary>
    ILevelSourceReference? Parent { get; }
    int Faction { get; }
    NamespaceID? DefinitionID { get; }
    long ID { get; }
    ISerializableSourceReference ToSerializable();
}
