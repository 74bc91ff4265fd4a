namespace Lumo.Logic.Entities;

/// <summary>Tells the model what the enemy is doing.</summary>
public interface IEnemyAnimationBehaviour
{
    void UpdateAnimationParameters(Entity entity, int state);
}
