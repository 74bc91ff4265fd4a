/*
 * Carries one buff through a save; the second loading pass finds its data again by id.
 */
namespace Lumo.Engine.Buffs;

/// <summary>A saved buff.</summary>
public class SerializableBuff
{
    public long id;
    public NamespaceID? definitionID;
    public SerializablePropertyDictionary? propertyDict;
    public SerializableAuraEffect[]? auras;
}
