namespace Lumo.Engine.Definitions;

/// <summary>Marks the definition of a placement rule.</summary>
public class AutoPlacementDefinitionAttribute(string name) : DefinitionAttribute(name, EngineDefinitionTypes.PLACEMENT);
