namespace Lumo.Logic.Modding;

/// <summary>Marks the definition of a behaviour of held items.</summary>
public class AutoHeldItemBehaviourDefinitionAttribute(string name) : DefinitionAttribute(name, LogicDefinitionTypes.HELD_ITEM_BEHAVIOUR);
