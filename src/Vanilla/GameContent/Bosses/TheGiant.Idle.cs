/*
 * Rests the giant between attacks and picks what follows. In phases 1 and 2 a timer runs out into
 * STATE_DISASSEMBLY, or, if the giant has just been put together again, into the attack from
 * GetNextState. In phase 3 there is no timer: the giant crawls on while it can and otherwise sheds
 * zombies where it stands.
 */
namespace Lumo.Vanilla.GameContent.Bosses;

public partial class TheGiant
{
    // Which attack comes next at each end.
    private const int LEFT_FLAG = 1;
    private const int RIGHT_FLAG = 2;

    public class IdleState() : EntityStateMachineState(STATE_IDLE, ANIMATION_STATE_IDLE)
    {
        public const int SUBSTATE_REFORMED = 1;

        private const int TIME = 60;
        private const int STUN_TIME = 30;
        private const int ZOMBIE_INTERVAL = 15;
        private const float ZOMBIE_HEIGHT = 20;

        public override void OnEnter(EntityStateMachine machine, Entity entity)
        {
            base.OnEnter(machine, entity);
            machine.GetStateTimer(entity).ResetTime(TIME);
        }

        public override void OnUpdateAI(EntityStateMachine machine, Entity entity)
        {
            base.OnUpdateAI(machine, entity);
            // Tested before IsDead, so a giant in phase 3 cannot faint a second time; its death is
            // left to CheckDeath in OnUpdateLogic.
            if (GetPhase(entity) == PHASE_3)
            {
                if (CanCrawl(entity))
                    StartChase(entity);
                else if (entity.IsTimeInterval(ZOMBIE_INTERVAL))
                    ShedZombie(entity);
            }
            else if (entity.IsDead)
            {
                machine.StartState(entity, STATE_FAINT);
            }
            else if (GetPhase(entity) == PHASE_1 && entity.Health <= entity.GetMaxHealth() * HALF_HEALTH)
            {
                // Does not change the phase itself. StunState sets PHASE_2 when the stun ends, and
                // that keeps this branch from stunning again.
                Stun(entity, STUN_TIME);
            }
            else if (machine.RunStateTimer(entity))
            {
                machine.StartState(entity, machine.GetSubState(entity) == SUBSTATE_REFORMED ? GetNextState(entity) : STATE_DISASSEMBLY);
            }
        }

        public override void OnUpdateLogic(EntityStateMachine machine, Entity entity)
        {
            base.OnUpdateLogic(machine, entity);
            CheckDeath(entity);
        }

        // Somewhere in front of itself.
        private static void ShedZombie(Entity entity)
        {
            var level = entity.Level;
            var bounds = entity.GetBounds();
            // Lane numbers rise as Z falls, so the far edge gives the first lane. Both ends are
            // clamped to the lawn: bounds over lanes -1 to 3 give 0 to 3, drawn with Next(0, 4) as
            // the upper end is exclusive.
            var first = Math.Max(level.GetLane(bounds.Max.Z), 0);
            var last = Math.Min(level.GetLane(bounds.Min.Z), level.GetMaxLaneCount() - 1);
            var lane = entity.RNG.Next(first, last + 1);
            entity.SpawnWithParams(
                VanillaEnemyID.zombie, new Vector3(entity.Position.X, entity.Position.Y + ZOMBIE_HEIGHT, level.GetEntityLaneZ(lane)));
        }
    }

    /// <summary>
    /// Flips the bit of the current end at each call, so two attacks take turns there, even when
    /// the answer is STATE_IDLE. From 0 at the left it stores 1 and tries the eyes; the next time
    /// there it stores 0 and gives breath, or the snake in phase 2.
    /// </summary>
    private static int GetNextState(Entity boss)
    {
        var flags = GetAttackFlag(boss);
        var secondPhase = GetPhase(boss) == PHASE_2;
        if (AtLeft(boss))
        {
            SetAttackFlag(boss, flags ^ LEFT_FLAG);
            if ((flags & LEFT_FLAG) != 0)
                return secondPhase ? STATE_SNAKE : STATE_BREATH;
            return FindEyeBulletTarget(boss, false) is null && FindEyeBulletTarget(boss, true) is null ? STATE_IDLE : STATE_EYES;
        }

        SetAttackFlag(boss, flags ^ RIGHT_FLAG);
        if ((flags & RIGHT_FLAG) != 0)
        {
            if (secondPhase)
                return STATE_BLIPPER;
            if (boss.Level.EntityExists(target => boss.CanBossRoarStun(target)))
                return STATE_ROAR;
        }

        return CanArmsAttack(boss) ? STATE_ARMS : STATE_IDLE;
    }
}
