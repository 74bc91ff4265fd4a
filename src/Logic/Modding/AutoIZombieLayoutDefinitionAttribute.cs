namespace Lumo.Logic.Modding;

/// <summary>Marks the definition of a layout of the puzzle mode.</summary>
public class AutoIZombieLayoutDefinitionAttribute(string name) : DefinitionAttribute(name, LogicDefinitionTypes.I_ZOMBIE_LAYOUT);
