/*
 * Sets up the state machine and holds the states for appearing, stun and death, along with helpers
 * the attacks use too. A state joins a STATE number, by which the machine is told what to start,
 * with an ANIMATION_STATE number from a separate list. Stun leads back to idle, while death ends
 * with the boss removed. Shaking is a flag on the boss, so whichever state sets it relies on a
 * later step or state to clear it.
 */
namespace Lumo.Vanilla.GameContent.Bosses;

public partial class Wither
{
    public const int STATE_IDLE = VanillaBossStates.IDLE;
    public const int STATE_APPEAR = VanillaBossStates.APPEAR;
    public const int STATE_STUN = VanillaBossStates.STUNNED;
    public const int STATE_DEATH = VanillaBossStates.DEATH;
    public const int STATE_CHARGE = VanillaBossStates.WITHER_CHARGE;
    public const int STATE_EAT = VanillaBossStates.WITHER_EAT;
    public const int STATE_SWITCH = VanillaBossStates.WITHER_SWITCH;
    public const int STATE_SUMMON = VanillaBossStates.WITHER_SUMMON;

    public const int ANIMATION_STATE_IDLE = 0;
    public const int ANIMATION_STATE_APPEAR = 1;
    public const int ANIMATION_STATE_CHARGE = 2;
    public const int ANIMATION_STATE_DEATH = 3;
    public const int ANIMATION_STATE_EAT = 4;
    public const int ANIMATION_STATE_SWITCH = 5;
    public const int ANIMATION_STATE_SUMMON = 6;
    public const int ANIMATION_STATE_STUN = 7;

    private const float OPENING = 0.3f;
    private const float BLAST_RADIUS = 120;
    private const float BLAST_DAMAGE = 18;

    private static readonly DamageEffectList blastEffects = new(
        VanillaDamageEffects.EXPLOSION, VanillaDamageEffects.DAMAGE_BODY_AFTER_ARMOR_BROKEN);

    public class WitherStateMachine : EntityStateMachine
    {
        public WitherStateMachine()
        {
            // A new state has to be added here as well before StartState can lead to it.
            AddState(new AppearState());
            AddState(new IdleState());
            AddState(new ChargeState());
            AddState(new EatState());
            AddState(new SwitchState());
            AddState(new SummonState());
            AddState(new StunState());
            AddState(new DeathState());
        }
    }

    public class AppearState() : SteppedState(STATE_APPEAR, ANIMATION_STATE_APPEAR,
    [
        new(0) { Time = 30, Start = static wither => SetShaking(wither, true), Update = static wither => SetHeadOpen(wither, 1) },
    ])
    {
        public override void OnExit(EntityStateMachine machine, Entity entity)
        {
            base.OnExit(machine, entity);
            // Done on exit, so the shaking ends however the state is left.
            SetShaking(entity, false);
        }
    }

    public class StunState() : PlainState(STATE_STUN, ANIMATION_STATE_STUN, new(0) { Time = 30, Update = OpenMouth, Then = Recover })
    {
        private static void Recover(Entity entity)
        {
            // The stun does not start the shaking itself, but may have cut off a summoning that
            // did.
            SetShaking(entity, false);
            stateMachine.StartState(entity, STATE_IDLE);
        }
    }

    public class DeathState() : PlainState(STATE_DEATH, ANIMATION_STATE_DEATH,
        new(0) { Time = 150, Start = static wither => SetShaking(wither, true), Update = OpenMouth, Then = BlowUp })
    {
        protected override bool RunsWithoutAI => true;

        // Remove comes last, because the sound, the blast and the screen shake still use the boss
        // and its level.
        private static void BlowUp(Entity entity)
        {
            entity.PlaySound(VanillaSoundID.witherDeath);
            Blast(entity);
            entity.Level.ShakeScreen(20, 0, 30);
            entity.Remove();
        }
    }

    /// <summary>
    /// Closes 30% of the gap to 1 per tick: from 0 to 0.3, 0.51, 0.657.
    /// </summary>
    private static void OpenMouth(Entity boss) => SetHeadOpen(boss, GetHeadOpen(boss) * (1 - OPENING) + OPENING);

    private static void Approach(Entity boss, int backColumn, int lane)
    {
        const float STEP = 0.15f;
        // Each call covers 15% of what is left, so it slows down near the place and needs repeated
        // calls to get there.
        boss.Position = Vector3.Lerp(boss.Position, GetPlace(boss, backColumn, lane), STEP);
    }

    private static Vector3 GetPlace(Entity boss, int backColumn, int lane) =>
        boss.Level.GetEntityGridPosition(boss.GetMirroredColumn(backColumn, true), lane);

    /// <summary>
    /// Shared by the landing in SwitchState and by death. Damage scales with the boss: 10 becomes
    /// 180, within a radius of 120.
    /// </summary>
    private static void Blast(Entity boss)
    {
        boss.PlaySound(VanillaSoundID.explosion);
        boss.Explode(boss.GetCenter(), BLAST_RADIUS, boss.GetFaction(), boss.GetDamage() * BLAST_DAMAGE, blastEffects);
        Explosion.Spawn(boss, boss.GetCenter(), BLAST_RADIUS);
    }
}
