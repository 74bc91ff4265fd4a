namespace Lumo.Logic.Modding;

/// <summary>Marks the definition of a note.</summary>
public class AutoNoteDefinitionAttribute(string name) : DefinitionAttribute(name, LogicDefinitionTypes.NOTE);
