namespace Lumo.Vanilla.GameContent.Contraptions.Chapter5;

public partial class JeweledPagoda
{
    private const int ASCENT_TIME = 15;
    private const int DISAPPEAR_TIME = 30;
    private const float DISAPPEAR_GRAVITY = -0.5f;

    private class PagodaStateMachine : EntityStateMachine
    {
        public PagodaStateMachine()
        {
            AddState(new AscentState());
            AddState(new LaserState());
            AddState(new DisappearState());
        }
    }

    private class AscentState() : EntityStateMachineState(STATE_ASCENT)
    {
        public override void OnEnter(EntityStateMachine machine, Entity entity) => machine.GetStateTimer(entity).ResetTime(ASCENT_TIME);

        public override void OnUpdateAI(EntityStateMachine machine, Entity entity)
        {
            var timer = machine.GetStateTimer(entity);
            timer.Run(machine.GetSpeed(entity));
            entity.Position = entity.Position with { Y = (entity.Position.Y + entity.GetGroundY() + TARGET_RELATIVE_Y) / 2 };
            if (timer.Expired)
                machine.StartState(entity, STATE_LASER);
        }
    }

    private class LaserState() : EntityStateMachineState(STATE_LASER)
    {
        public override void OnEnter(EntityStateMachine machine, Entity entity) => SpawnLaser(entity);

        public override void OnUpdateAI(EntityStateMachine machine, Entity entity)
        {
            if (GetLaser(entity)?.GetEntity(entity.Level).ExistsAndAlive() == true)
                return;
            for (var i = GetDisabledGridCount(entity) / GRIDS_PER_STARSHARD; i > 0; i--)
                entity.Spawn(VanillaPickupID.starshard, entity.GetCenter());
            machine.StartState(entity, STATE_DISAPPEAR);
        }
    }

    private class DisappearState() : EntityStateMachineState(STATE_DISAPPEAR)
    {
        public override void OnEnter(EntityStateMachine machine, Entity entity) => machine.GetStateTimer(entity).ResetTime(DISAPPEAR_TIME);

        public override void OnUpdateAI(EntityStateMachine machine, Entity entity)
        {
            var timer = machine.GetStateTimer(entity);
            timer.Run(machine.GetSpeed(entity));
            entity.SetBehaviourField(ID, PROP_GRAVITY, DISAPPEAR_GRAVITY);
            entity.SetBehaviourField(ID, PROP_TINT_MULTIPLIER, Color.White with { A = 1 - timer.GetPassedPercentage() });
            if (timer.Expired)
                entity.Remove();
        }
    }
}
