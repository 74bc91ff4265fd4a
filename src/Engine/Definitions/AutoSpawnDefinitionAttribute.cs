namespace Lumo.Engine.Definitions;

/// <summary>Marks the definition of a spawn rule.</summary>
public class AutoSpawnDefinitionAttribute(string name) : DefinitionAttribute(name, EngineDefinitionTypes.SPAWN);
