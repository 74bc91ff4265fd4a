namespace Lumo.Engine.Definitions;

/// <summary>Marks the definition of an area.</summary>
public class AutoAreaDefinitionAttribute(string name) : DefinitionAttribute(name, EngineDefinitionTypes.AREA);
