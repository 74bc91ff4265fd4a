namespace Lumo.Vanilla.Modding;

public class VelmoraEventDefinitionAttribute(string name) : DefinitionAttribute(name, VelmoraEventDefinition.DEFINITION_TYPE);
