namespace Lumo.Logic.Modding;

/// <summary>Marks the definition of a behaviour of map elements.</summary>
public class AutoMapElementBehaviourDefinitionAttribute(string name) : DefinitionAttribute(name, LogicDefinitionTypes.MAP_ELEMENT_BEHAVIOUR);
