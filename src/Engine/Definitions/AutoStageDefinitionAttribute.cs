namespace Lumo.Engine.Definitions;

/// <summary>Marks the definition of a stage.</summary>
public class AutoStageDefinitionAttribute(string name) : DefinitionAttribute(name, EngineDefinitionTypes.STAGE);
