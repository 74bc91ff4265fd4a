namespace Lumo.Vanilla.HeldItems;

/// <summary>Something held on behalf of an entity.</summary>
public abstract class EntityHeldItemBehaviour(string nsp, string name) : HeldItemBehaviourDefinition(nsp, name)
{
    public Entity? GetEntity(LevelEngine level, IHeldItemData data) => level.FindEntityByID(data.GetEntityID());
    public Entity? GetEntity(IHeldItemTarget target, IHeldItemData data) => GetEntity(target.GetLevel(), data);

    /// <summary>Nothing to point for once the entity is gone or asleep.</summary>
    protected void ResetWithoutEntity(LevelEngine level, IHeldItemData data)
    {
        if (GetEntity(level, data) is not { } entity || !entity.Exists() || entity.IsAIFrozen())
            level.ResetHeldItem();
    }
}
