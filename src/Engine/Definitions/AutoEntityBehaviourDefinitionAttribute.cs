namespace Lumo.Engine.Definitions;

/// <summary>Marks the definition of an entity behaviour.</summary>
public class AutoEntityBehaviourDefinitionAttribute(string name) : DefinitionAttribute(name, EngineDefinitionTypes.ENTITY_BEHAVIOUR);
