namespace Lumo.Logic.Blueprints;

/// <summary>The texts of a blueprint whose name is not that of its entity.</summary>
public class EntitySeedDefinition(string nsp, string name, string? blueprintName, string? blueprintTooltip) : Definition(nsp, name)
{
    public string? BlueprintName { get; } = blueprintName;
    public string? BlueprintTooltip { get; } = blueprintTooltip;
    public override string GetDefinitionType() => LogicDefinitionTypes.ENTITY_SEED;
}
