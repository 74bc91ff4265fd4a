namespace Lumo.Logic.Maps;

/// <summary>What decides over the things on a map.</summary>
[PropertyRegistryRegion("map_element")]
public static class LogicMapElementProps
{
    /// <summary>When the element is shown; without conditions always.</summary>
    public static readonly PropertyMeta<IConditionList> UNLOCK_CONDITIONS = new("unlock_conditions");

    public static IConditionList? GetUnlockConditions(this MapElementDefinition definition) => definition.GetProperty(UNLOCK_CONDITIONS);
    public static IConditionList? GetUnlockConditions(this IMapElement element) => element.GetProperty(UNLOCK_CONDITIONS);
    public static void SetUnlockConditions(this MapElementDefinition definition, IConditionList? value) =>
        definition.SetProperty(UNLOCK_CONDITIONS, value);
}
