namespace Lumo.Logic.Modding;

/// <summary>Marks the definition of an element of the world map.</summary>
public class AutoMapElementDefinitionAttribute(string name) : DefinitionAttribute(name, LogicDefinitionTypes.MAP_ELEMENT);
