namespace Lumo.Engine.Levels;

/// <summary>What an entity is given before it is initialised. One object may serve many spawns.</summary>
public class SpawnParams
{
    private readonly PropertyDictionary properties = new();

    /// <summary>Raised last, when the entity is not in the level yet.</summary>
    public event Action<Entity>? OnApply;

    public Entity? EntityParent { get; set; }

    public void SetProperty<T>(PropertyKey<T> key, T? value) => properties.SetProperty(key, value);

    public void Apply(Entity entity)
    {
        if (EntityParent is not null)
            entity.SetParent(EntityParent);
        foreach (var key in properties.GetPropertyNames())
            entity.SetPropertyObject(key, properties.GetPropertyObject(key));
        OnApply?.Invoke(entity);
    }
}
