namespace Lumo.Vanilla.GameContent.Enemies;

/// <summary>Tells the model what the enemy does.</summary>
public abstract class EnemyAnimationBehaviour(string nsp, string name) : EntityBehaviourDefinition(nsp, name), IEnemyAnimationBehaviour
{
    public override void Update(Entity entity)
    {
        base.Update(entity);
        UpdateAnimationParameters(entity, entity.State);
    }

    public abstract void UpdateAnimationParameters(Entity entity, int state);
}
