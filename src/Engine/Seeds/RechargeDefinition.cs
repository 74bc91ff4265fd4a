namespace Lumo.Engine.Seeds;

/// <summary>How long a class of cards takes to recharge.</summary>
public class RechargeDefinition(string nsp, string name) : Definition(nsp, name)
{
    public sealed override string GetDefinitionType() => EngineDefinitionTypes.RECHARGE;
}
