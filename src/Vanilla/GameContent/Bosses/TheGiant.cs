/*
 * Runs a boss on one state machine that its instances share, so what differs between two of them
 * is kept on the entity. Init sets up the machine and starts the idle state, and each AI tick then
 * hands control to the current state. Hits on the body add to a malleable value, which shrinks
 * again in the third phase. Static methods let other code force a state: appearing, stun, faint or
 * death.
 */
namespace Lumo.Vanilla.GameContent.Bosses;

/// <summary>Many zombies in one. It falls apart to cross the lawn, and takes other shapes on the way.</summary>
[AutoEntityBehaviourDefinition(VanillaBossNames.theGiant)]
public partial class TheGiant : BossBehaviour
{
    public const int PHASE_1 = 0;
    public const int PHASE_2 = 1;
    public const int PHASE_3 = 2;
    public const int CRY_INTERVAL = 300;
    public const int ROAR_STUN_TIME = 150;
    public const float MAX_MALLEABLE_DAMAGE = 3000;
    public const float MALLEABLE_DECAY_PHASE_3 = 10;

    private const float MIDDLE_X = 620;
    private const float DEEP_PITCH = 0.5f;

    private static readonly TheGiantStateMachine stateMachine = new();

    public TheGiant(string nsp, string name) : base(nsp, name) =>
        AddModifier(new BooleanModifier(EngineEntityProps.FLIP_X, PROP_FLIP_X, Priorities.LATE));

    public override void Init(Entity boss)
    {
        base.Init(boss);
        stateMachine.Init(boss);
        stateMachine.StartState(boss, STATE_IDLE);
        // OR keeps whatever the mask already holds.
        boss.CollisionMaskHostile |= EntityCollisionHelper.MASK_VULNERABLE | EntityCollisionHelper.MASK_CART;
    }

    protected override void UpdateAI(Entity boss)
    {
        base.UpdateAI(boss);
        // Its faint and its death are states as well.
        stateMachine.UpdateAI(boss);
        if (!boss.IsDead && !boss.HasBuff<TheGiantInactiveBuff>() && boss.IsTimeInterval(CRY_INTERVAL))
            boss.PlaySound(VanillaSoundID.zombieCry, DEEP_PITCH);
    }

    protected override void UpdateLogic(Entity boss)
    {
        base.UpdateLogic(boss);
        stateMachine.UpdateLogic(boss);
        // Loses 10 per logic tick and stops at 0: 25 goes to 15, 5, then 0. The earlier phases
        // have no such decay.
        if (GetPhase(boss) == PHASE_3)
            SetMalleable(boss, MathF.Max(GetMalleable(boss) - MALLEABLE_DECAY_PHASE_3, 0));
    }

    public override void PostTakeDamage(DamageOutput result)
    {
        base.PostTakeDamage(result);
        // A hit without a BodyResult adds nothing.
        if (result.BodyResult is { } body && result.Entity.Level.TheGiantIsMalleable())
            SetMalleable(result.Entity, GetMalleable(result.Entity) + body.Amount);
    }

    public static void SetAppear(Entity boss)
    {
        if (boss.IsDead)
            return;
        // Starts from 1 health, whatever it had before.
        boss.Health = 1;
        stateMachine.StartState(boss, STATE_APPEAR);
    }

    public static void Stun(Entity boss, int timeout)
    {
        if (boss.IsDead || !CanBeStunned(boss))
            return;
        boss.PlaySound(VanillaSoundID.zombieHurt, DEEP_PITCH);
        boss.Velocity = boss.Velocity with { X = 0 };
        stateMachine.StartState(boss, STATE_STUNNED);
        // Set after StartState, so nothing done on entering the state can overwrite the caller's
        // timeout.
        stateMachine.GetSubStateTimer(boss).ResetTime(timeout);
    }

    public static bool CanBeStunned(Entity boss) => !unstunnableStates.Contains(boss.State);

    /// <summary>Before its third life it only faints.</summary>
    public static void CheckDeath(Entity boss)
    {
        if (boss.IsDead)
            stateMachine.StartState(boss, GetPhase(boss) == PHASE_3 ? STATE_DEATH : STATE_FAINT);
    }

    public static void RoarLoop(Entity boss)
    {
        boss.Level.ShakeScreen(15, 0, 5);
        boss.BossRoar(ROAR_STUN_TIME);
    }

    /// <summary>
    /// Exactly 620 counts as right.
    /// </summary>
    private static bool AtLeft(Entity boss) => boss.Position.X < MIDDLE_X;
}
