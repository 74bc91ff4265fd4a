namespace Lumo.Logic.Blueprints;

public static class LogicBlueprintID
{
    /// <summary>An entity and its blueprint share their identifier.</summary>
    public static NamespaceID FromEntity(NamespaceID entityID) => entityID;
}
