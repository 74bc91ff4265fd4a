namespace Lumo.Vanilla.HeldItems;

/// <summary>Something held on behalf of an entity.</summary>
public abstract class EntityHeldItemBehaviour(string nsp, string name) : HeldItemBehaviourDefinition(nsp, name)
{
    public Entity? GetEntity(LevelEngine level, IHeldItemData data) => level.FindEntityByID(data.GetEntityID());
    public Entity? GetEntity(IHeldItemTarget target, IHeldItemData data) => GetEntity(target.GetLevel(), data);
}
