namespace Lumo.Engine.Definitions;

/// <summary>Marks the definition of a recharge.</summary>
public class AutoRechargeDefinitionAttribute(string name) : DefinitionAttribute(name, EngineDefinitionTypes.RECHARGE);
