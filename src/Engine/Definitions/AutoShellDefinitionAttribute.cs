namespace Lumo.Engine.Definitions;

/// <summary>Marks the definition of a shell.</summary>
public class AutoShellDefinitionAttribute(string name) : DefinitionAttribute(name, EngineDefinitionTypes.SHELL);
