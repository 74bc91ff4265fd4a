/*
 * Drives a boss through one shared state machine, while everything that belongs to a single boss
 * sits in behaviour fields on its entity. Init fills those fields and starts the waking state;
 * from then on UpdateAI runs the decisions and UpdateLogic the aiming and the animation values. A
 * due phase change and a call to Paralyze both end in Faint, which puts the boss into STATE_FAINT
 * for a given time. PostDeath moves it to STATE_DEAD, after which UpdateAI returns before it
 * reaches the machine.
 */
namespace Lumo.Vanilla.GameContent.Bosses;

/// <summary>Shoots, jumps and comes to life a second time, in steel.</summary>
[AutoEntityBehaviourDefinition(VanillaBossNames.frankenstein)]
public partial class Frankenstein(string nsp, string name) : BossBehaviour(nsp, name)
{
    public static readonly NamespaceID ID = VanillaBossID.frankenstein;

    public static readonly VanillaEntityPropertyMeta<bool> PROP_PARALYZED = new("Paralyzed");
    public static readonly VanillaEntityPropertyMeta<Vector3> PROP_JUMP_TARGET = new("JumpTarget");
    public static readonly VanillaEntityPropertyMeta<bool> PROP_STEEL_PHASE = new("SteelPhase");
    public static readonly VanillaEntityPropertyMeta<Vector3> PROP_GUN_DIRECTION = new("GunDirection");
    public static readonly VanillaEntityPropertyMeta<Vector3> PROP_MISSILE_DIRECTION = new("MissileDirection");
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_DETECT_TIMER = new("DetectTimer");
    public static readonly VanillaEntityPropertyMeta<RandomGenerator> PROP_SHOCK_RNG = new("ShockRNG");
    public static readonly VanillaEntityPropertyMeta<RandomGenerator> PROP_JUMP_RNG = new("JumpRNG");
    public static readonly VanillaEntityPropertyMeta<RandomGenerator> PROP_BULLET_RNG = new("BulletRNG");

    private const float PARALYSIS_DAMAGE = 1200;
    private const int PARALYSIS_TIME = 300;
    private const int TRANSFORMATION_TIME = 60;

    /// <summary>
    /// Static, so it serves all bosses of this kind at once. Nothing about one boss may be stored
    /// in it; the entity goes along with each call.
    /// </summary>
    private static readonly FrankensteinStateMachine stateMachine = new();
    private static readonly DamageEffectList paralysisEffects = new(VanillaDamageEffects.LIGHTNING, VanillaDamageEffects.MUTE);

    public override void Init(Entity boss)
    {
        base.Init(boss);
        // The timer and the generators are set before the machine starts, so that a state reading
        // them on entry does not find null.
        SetDetectTimer(boss, new FrameTimer(0));
        SetShockRNG(boss, NewRNG(boss));
        SetBulletRNG(boss, NewRNG(boss));
        SetJumpRNG(boss, NewRNG(boss));
        stateMachine.Init(boss);
        stateMachine.StartState(boss, STATE_WAKING);
        // Checked after the waking state has started, so EnterSteelPhase works on a boss whose
        // machine is already running.
        if (boss.Level.FrankensteinInstantSteelPhase())
            EnterSteelPhase(boss);
    }

    protected override void UpdateAI(Entity boss)
    {
        base.UpdateAI(boss);
        if (boss.IsDead)
            return;
        // Without the state check a boss that is already down would faint again on each update,
        // and its timer would go back to 60 every time.
        if (CanTransformPhase(boss) && boss.State != STATE_FAINT)
            Faint(boss, TRANSFORMATION_TIME);
        stateMachine.UpdateAI(boss);
    }

    protected override void UpdateLogic(Entity boss)
    {
        base.UpdateLogic(boss);
        Aim(boss);
        stateMachine.UpdateLogic(boss);
        boss.SetAnimationBool("MissileVisible", IsAimingMissile(boss));
        boss.SetAnimationFloat("ActionSpeed", GetFrankensteinActionSpeed(boss));
    }

    public override void PostDeath(Entity boss, DeathInfo deathInfo)
    {
        base.PostDeath(boss, deathInfo);
        stateMachine.StartState(boss, STATE_DEAD);
    }

    /// <summary>What charged gunpowder does to it.</summary>
    public static void Paralyze(Entity boss, Entity source)
    {
        boss.TakeDamage(PARALYSIS_DAMAGE, paralysisEffects, source);
        // The damage alone can kill. Going on would put a dead boss into STATE_FAINT.
        if (boss.IsDead)
            return;
        SetParalyzed(boss, true);
        // Faint does not look at the current state, so a boss lying down for a transformation (60)
        // is put down anew for 300.
        Faint(boss, PARALYSIS_TIME);
    }

    private static void Faint(Entity boss, int time)
    {
        stateMachine.StartState(boss, STATE_FAINT);
        // Set after StartState, so this length holds whatever entering the state did to the timer.
        stateMachine.GetSubStateTimer(boss).ResetTime(time);
        boss.PlaySound(VanillaSoundID.powerOff);
    }

    public static float GetFrankensteinActionSpeed(Entity boss) => boss.Level.GetFrankensteinSpeed();

    public static bool IsParalyzed(Entity boss) => boss.GetBehaviourField(ID, PROP_PARALYZED);
    public static void SetParalyzed(Entity boss, bool value) => boss.SetBehaviourField(ID, PROP_PARALYZED, value);
    public static Vector3 GetJumpTarget(Entity boss) => boss.GetBehaviourField(ID, PROP_JUMP_TARGET);
    public static void SetJumpTarget(Entity boss, Vector3 value) => boss.SetBehaviourField(ID, PROP_JUMP_TARGET, value);
    /// <summary>
    /// Nullable like the generators below: there is nothing to return until Init has run.
    /// </summary>
    public static FrameTimer? GetDetectTimer(Entity boss) => boss.GetBehaviourField(ID, PROP_DETECT_TIMER);
    public static void SetDetectTimer(Entity boss, FrameTimer? value) => boss.SetBehaviourField(ID, PROP_DETECT_TIMER, value);
    public static RandomGenerator? GetShockRNG(Entity boss) => boss.GetBehaviourField(ID, PROP_SHOCK_RNG);
    public static void SetShockRNG(Entity boss, RandomGenerator? value) => boss.SetBehaviourField(ID, PROP_SHOCK_RNG, value);
    public static RandomGenerator? GetJumpRNG(Entity boss) => boss.GetBehaviourField(ID, PROP_JUMP_RNG);
    public static void SetJumpRNG(Entity boss, RandomGenerator? value) => boss.SetBehaviourField(ID, PROP_JUMP_RNG, value);
    public static RandomGenerator? GetBulletRNG(Entity boss) => boss.GetBehaviourField(ID, PROP_BULLET_RNG);
    public static void SetBulletRNG(Entity boss, RandomGenerator? value) => boss.SetBehaviourField(ID, PROP_BULLET_RNG, value);
}
