namespace Lumo.Engine.Definitions;

/// <summary>Marks the definition of a grid.</summary>
public class AutoGridDefinitionAttribute(string name) : DefinitionAttribute(name, EngineDefinitionTypes.GRID);
