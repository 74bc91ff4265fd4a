namespace Lumo.Logic.Modding;

/// <summary>Marks the definition of an option that stands on a blueprint.</summary>
public class AutoSeedOptionDefinitionAttribute(string name) : DefinitionAttribute(name, LogicDefinitionTypes.SEED_OPTION);
