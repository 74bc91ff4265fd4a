namespace Lumo.Logic.Maps;

/// <summary>A map element made of a document alone.</summary>
public class DefaultMapElement(string nsp, string name) : MapElementDefinition(nsp, name);
