namespace Lumo.Logic.Modding;

/// <summary>Marks the definition of a console command.</summary>
public class AutoCommandDefinitionAttribute(string name) : DefinitionAttribute(name, LogicDefinitionTypes.COMMAND);
