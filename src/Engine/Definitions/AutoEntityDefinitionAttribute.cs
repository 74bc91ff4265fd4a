namespace Lumo.Engine.Definitions;

/// <summary>Marks the definition of an entity.</summary>
public class AutoEntityDefinitionAttribute(string name) : DefinitionAttribute(name, EngineDefinitionTypes.ENTITY);
