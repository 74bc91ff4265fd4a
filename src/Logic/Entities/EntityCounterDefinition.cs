namespace Lumo.Logic.Entities;

/// <summary>Something that is counted over entities, with a name for the player.</summary>
public class EntityCounterDefinition(string nsp, string name, string? counterName) : Definition(nsp, name)
{
    public string? CounterName { get; set; } = counterName;
    public override string GetDefinitionType() => LogicDefinitionTypes.ENTITY_COUNTER;
}
