namespace Lumo.Vanilla.GameContent.Obstacles;

/// <summary>Breaks through what stands where it comes up.</summary>
[AutoEntityBehaviourDefinition("obstacle_destroy_contraption")]
public class ObstacleDestroyContraptionBehaviour(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    public override void Init(Entity entity)
    {
        base.Init(entity);
        entity.DestroyConflictGridEntities();
    }
}
