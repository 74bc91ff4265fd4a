namespace Lumo.Logic.Modding;

/// <summary>Marks the definition of a held item.</summary>
public class AutoHeldItemDefinitionAttribute(string name) : DefinitionAttribute(name, LogicDefinitionTypes.HELD_ITEM);
