namespace Lumo.Engine.Definitions;

/// <summary>Marks the definition of a buff.</summary>
public class AutoBuffDefinitionAttribute(string name) : DefinitionAttribute(name, EngineDefinitionTypes.BUFF);
