namespace Lumo.Engine.Levels;

/// <summary>How a kind of entity may be put on the lawn. What speaks against it is named by an identifier, for the player to read.</summary>
public abstract class PlacementDefinition(string nsp, string name, SpawnCondition spawnCondition) : Definition(nsp, name)
{
    private readonly SpawnCondition spawnCondition = spawnCondition;
    private readonly List<PlaceMethod> methods = [];

    public sealed override string GetDefinitionType() => EngineDefinitionTypes.PLACEMENT;

    public void AddMethod(PlaceMethod method) => methods.Add(method);
    public bool RemoveMethod(PlaceMethod method) => methods.Remove(method);
    public T? GetMethod<T>() => methods.OfType<T>().FirstOrDefault();

    public NamespaceID? GetSpawnError(LawnGrid grid, EntityDefinition entity) => spawnCondition.GetSpawnError(this, grid, entity);
    public bool ValidateSpawn(LawnGrid grid, EntityDefinition entity) => !NamespaceID.IsValid(GetSpawnError(grid, entity));

    /// <summary>Null when any method allows it, else the reason of the first method.</summary>
    public NamespaceID? GetPlaceError(LawnGrid grid, EntityDefinition entity)
    {
        NamespaceID? first = null;
        foreach (var method in methods)
        {
            var error = method.GetPlaceError(this, grid, entity);
            if (!NamespaceID.IsValid(error))
                return null;
            first ??= error;
        }
        return first;
    }

    /// <summary>Places by the first method that allows it.</summary>
    public PlaceOutput PlaceEntity(LawnGrid grid, EntityDefinition entity, PlaceParams param)
    {
        foreach (var method in methods)
        {
            if (!NamespaceID.IsValid(method.GetPlaceError(this, grid, entity)))
                return method.PlaceEntity(this, grid, entity, param);
        }
        return PlaceOutput.InvalidOutput;
    }
}
