namespace Lumo.Engine.Definitions;

/// <summary>Marks the definition of an armor.</summary>
public class AutoArmorDefinitionAttribute(string name) : DefinitionAttribute(name, EngineDefinitionTypes.ARMOR);
