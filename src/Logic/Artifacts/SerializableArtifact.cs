/*
 * Carries an artifact's saved state between Artifact.ToSerializable and the two loading steps.
 */
namespace Lumo.Logic.Artifacts;

public class SerializableArtifact
{
    public NamespaceID? definitionID;
    public SerializableRNG? rng;
    public SerializablePropertyDictionary? propertyDict;
    public SerializableAuraEffect[]? auras;
}
