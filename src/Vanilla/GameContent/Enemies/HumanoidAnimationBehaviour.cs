namespace Lumo.Vanilla.GameContent.Enemies;

/// <summary>Legs and arms move on their own.</summary>
[AutoEntityBehaviourDefinition("humanoid_animation")]
public class HumanoidAnimationBehaviour(string nsp, string name) : EnemyAnimationBehaviour(nsp, name)
{
    private const int LEGS_STAND = 0;
    private const int LEGS_WALK = 1;
    private const int LEGS_RIDE = 2;

    private const int ARMS_SHOOT = 0;
    private const int ARMS_REACH = 1;
    private const int ARMS_BITE = 2;
    private const int ARMS_CAST = 3;
    private const int ARMS_PARACHUTE = 4;

    public override void UpdateAnimationParameters(Entity entity, int state)
    {
        var parameters = new AnimationParameters
        {
            dead = state == LogicEnemyStates.DEATH,
            walkState = state is LogicEnemyStates.WALK or LogicEnemyStates.LEAVE ? LEGS_WALK : LEGS_STAND,
            armState = state switch
            {
                LogicEnemyStates.MELEE_ATTACK => ARMS_BITE,
                LogicEnemyStates.CAST => ARMS_CAST,
                LogicEnemyStates.RANGED_ATTACK => ARMS_SHOOT,
                _ => ARMS_REACH,
            },
        };
        ModifyAnimationParameters(entity, state, ref parameters);
        entity.SetAnimationBool("Dead", parameters.dead);
        entity.SetAnimationInt("WalkState", parameters.walkState);
        entity.SetAnimationInt("ArmState", parameters.armState);
        entity.SetAnimationInt("SpecialState", parameters.specialState);
    }

    protected virtual void ModifyAnimationParameters(Entity entity, int state, ref AnimationParameters parameters)
    {
        if (ParatroopBuff.IsParachuting(entity))
            parameters.armState = ARMS_PARACHUTE;
        if (entity.GetRidingEntity().ExistsAndAlive())
            parameters.walkState = LEGS_RIDE;
    }

    public struct AnimationParameters
    {
        public bool dead;
        public int walkState;
        public int armState;
        public int specialState;
    }
}
