namespace Lumo.Logic.Modding;

/// <summary>Marks the definition of an artifact.</summary>
public class AutoArtifactDefinitionAttribute(string name) : DefinitionAttribute(name, LogicDefinitionTypes.ARTIFACT);
