/*
 * Takes cells in Init, renews them on each update so that they follow the entity, and gives them
 * up in PostRemove, so that a removed entity does not go on blocking them.
 */
namespace Lumo.Vanilla.GameContent.Behaviours;

/// <summary>Stands in its cells, so that nothing else can.</summary>
[AutoEntityBehaviourDefinition("take_grid")]
public class TakeGridBehaviour(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    public override void Init(Entity entity)
    {
        base.Init(entity);
        entity.UpdateTakenGrids();
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        entity.UpdateTakenGrids();
    }

    public override void PostRemove(Entity entity)
    {
        base.PostRemove(entity);
        entity.ClearTakenGrids();
    }
}
