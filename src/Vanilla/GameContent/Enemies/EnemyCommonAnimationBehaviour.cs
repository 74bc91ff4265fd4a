namespace Lumo.Vanilla.GameContent.Enemies;

[AutoEntityBehaviourDefinition("enemy_common_animation")]
public class EnemyCommonAnimationBehaviour(string nsp, string name) : EnemyAnimationBehaviour(nsp, name)
{
    public override void UpdateAnimationParameters(Entity entity, int state)
    {
        entity.SetAnimationInt("State", entity.State);
        entity.SetAnimationInt("AnimationState", GetAnimationState(entity.State));
    }

    protected virtual int GetAnimationState(int state) => state;
}
