namespace Lumo.Engine.Definitions;

/// <summary>Marks the definition of an armor behaviour.</summary>
public class AutoArmorBehaviourDefinitionAttribute(string name) : DefinitionAttribute(name, EngineDefinitionTypes.ARMOR_BEHAVIOUR);
