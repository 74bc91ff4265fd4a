namespace Lumo.Engine.Definitions;

/// <summary>Marks the definition of a seed.</summary>
public class AutoSeedDefinitionAttribute(string name) : DefinitionAttribute(name, EngineDefinitionTypes.SEED);
