/*
 * Drives a boss through a state machine, from idle in Init to the death state in PostDeath, while
 * engine callbacks bring in events that can change the state on the way. Damage and collisions can
 * lead to Stun, and what is crushed while eating goes to Swallow, which heals or hurts. The state
 * machine is static and shared, so what belongs to one boss, such as its phase and target lane, is
 * kept in fields on the entity. In phase two a living boss has armor, which takes projectiles out
 * before they hit.
 */
namespace Lumo.Vanilla.GameContent.Bosses;

/// <summary>Three heads, all hungry. Half dead, it puts on armor.</summary>
[AutoEntityBehaviourDefinition(VanillaBossNames.wither)]
public partial class Wither : BossBehaviour
{
    public const int PHASE_1 = 0;
    public const int PHASE_2 = 1;
    public const int CRY_INTERVAL = 100;
    public const float FLY_HEIGHT = 80;
    public const float EAT_HEALING = 300;
    public const float GOLDEN_APPLE_DAMAGE = 900;

    public static readonly VanillaEntityPropertyMeta<float> PROP_HEAD_OPEN = new("HeadOpen");
    public static readonly VanillaEntityPropertyMeta<int> PROP_PHASE = new("Phase");
    public static readonly VanillaEntityPropertyMeta<int> PROP_TARGET_LANE = new("TargetLane");

    private const float CONTACT_DAMAGE = 58115310;

    private static readonly NamespaceID id = VanillaBossID.wither;
    private static readonly WitherStateMachine stateMachine = new();
    private static readonly DamageEffectList grindEffects = new(VanillaDamageEffects.GRIND, VanillaDamageEffects.DAMAGE_BODY_AFTER_ARMOR_BROKEN);
    /// <summary>
    /// For the golden apple alone, whose damage has to get past the armor of phase two.
    /// </summary>
    private static readonly DamageEffectList appleEffects = new(VanillaDamageEffects.IGNORE_ARMOR, VanillaDamageEffects.BYPASS_BOSS_ARMOR);

    public Wither(string nsp, string name) : base(nsp, name) =>
        AddTrigger(VanillaLevelCallbacks.PRE_PROJECTILE_HIT, PreProjectileHitCallback);

    public override void Init(Entity boss)
    {
        base.Init(boss);
        stateMachine.Init(boss);
        // The machine has to be set up on this entity before its first state can start.
        stateMachine.StartState(boss, STATE_IDLE);
        // Or-ing keeps the bits already in the mask and adds the two kinds that PostCollision acts
        // on.
        boss.CollisionMaskHostile |= EntityCollisionHelper.MASK_PLANT | EntityCollisionHelper.MASK_OBSTACLE;
    }

    protected override void UpdateAI(Entity boss)
    {
        base.UpdateAI(boss);
        // A dead boss decides nothing and no longer cries, but UpdateLogic still runs the machine,
        // so the death state can go on.
        if (boss.IsDead)
            return;
        stateMachine.UpdateAI(boss);
        if (boss.IsTimeInterval(CRY_INTERVAL))
            boss.PlaySound(VanillaSoundID.witherCry);
    }

    protected override void UpdateLogic(Entity boss)
    {
        base.UpdateLogic(boss);
        stateMachine.UpdateLogic(boss);
        boss.SetAnimationBool("Armored", HasArmor(boss));
        boss.SetAnimationFloat("HeadOpen", GetHeadOpen(boss));
        RotateHeadsUpdate(boss);
        if (!boss.IsDead)
            boss.Heal(boss.Level.GetWitherRegeneration(), boss);
    }

    public override void PostTakeDamage(DamageOutput result)
    {
        base.PostTakeDamage(result);
        var boss = result.Entity;
        // Damage from any source breaks a charge in this substate; during the dash that follows it
        // does not.
        var charging = boss.State == STATE_CHARGE && stateMachine.GetSubState(boss) == ChargeState.SUBSTATE_CHARGING;
        // && binds tighter than ||, so this second case holds in any state: a bedserker's
        // explosion stuns if it reached the body.
        if (charging || result.BodyResult is { } body
            && body.Source?.DefinitionID == VanillaEnemyID.bedserker && body.HasEffect(VanillaDamageEffects.EXPLOSION))
            Stun(boss);
    }

    public override void PostCollision(EntityCollision collision, int state)
    {
        base.PostCollision(collision, state);
        var (boss, other) = (collision.Entity, collision.Other);
        if (other.Type is not (EntityTypes.PLANT or EntityTypes.OBSTACLE) || !boss.IsHostile(other))
            return;
        // Read before a stun or a swallow below can change the state.
        var step = stateMachine.GetSubState(boss);
        if (!other.IsInvincible())
        {
            if (collision.OtherCollider.TakeDamage(CONTACT_DAMAGE, grindEffects, boss).HasAnyFatal())
            {
                other.PlaySound(VanillaSoundID.smash);
                // The "or" is part of the pattern, so both substates count only while the boss is
                // in the eat state.
                if (boss.State == STATE_EAT && step is EatState.SUBSTATE_DASH or EatState.SUBSTATE_EATEN)
                    Swallow(boss, other);
            }
        }
        else if (boss.State == STATE_CHARGE && step == ChargeState.SUBSTATE_DASH)
        {
            // What cannot be crushed stops the dash and stuns the boss instead.
            Stun(boss);
        }

        FinishEat(boss);
    }

    public override void PostDeath(Entity boss, DeathInfo deathInfo)
    {
        base.PostDeath(boss, deathInfo);
        boss.PlaySound(VanillaSoundID.witherDeath);
        stateMachine.StartState(boss, STATE_DEATH);
    }

    public static void Appear(Entity boss)
    {
        stateMachine.StartState(boss, STATE_APPEAR);
        boss.PlaySound(VanillaSoundID.witherSpawn);
        boss.PlaySound(VanillaSoundID.witherDeath);
    }

    public static void Stun(Entity boss)
    {
        // Otherwise a late hit would replace the death state with a stun.
        if (boss.IsDead)
            return;
        boss.PlaySound(VanillaSoundID.witherDamage);
        SetShaking(boss, true);
        boss.TriggerAnimation("Interrupt");
        boss.Velocity = boss.Velocity with { X = 0 };
        stateMachine.StartState(boss, STATE_STUN);
    }

    /// <summary>
    /// Worked out from phase and life, not stored, so the armor goes by itself at death.
    /// </summary>
    public static bool HasArmor(Entity boss) => GetPhase(boss) == PHASE_2 && !boss.IsDead;

    private static void Swallow(Entity boss, Entity food)
    {
        if (!food.IsEntityOf(VanillaContraptionID.goldenApple))
        {
            boss.HealEffects(EAT_HEALING, boss);
            return;
        }

        // Stun comes first because it skips the dead: should the 900 damage kill, PostDeath then
        // puts the death state over the stun.
        Stun(boss);
        boss.TakeDamage(GOLDEN_APPLE_DAMAGE, appleEffects, food);
    }

    // Of every shot in the game.
    private void PreProjectileHitCallback(VanillaLevelCallbacks.PreProjectileHitParams param, CallbackResult result)
    {
        if (!param.hit.Other.HasBehaviour(this) || !HasArmor(param.hit.Other))
            return;
        // False cancels the hit, but the projectile would still be there, so it is removed too.
        result.SetFinalValue(false);
        param.hit.Projectile.Remove();
    }

    private static void SetShaking(Entity boss, bool value) => boss.SetAnimationBool("Shaking", value);

    public static float GetHeadOpen(Entity boss) => boss.GetBehaviourField(id, PROP_HEAD_OPEN);
    public static void SetHeadOpen(Entity boss, float value) => boss.SetBehaviourField(id, PROP_HEAD_OPEN, value);
    public static int GetPhase(Entity boss) => boss.GetBehaviourField(id, PROP_PHASE);
    public static void SetPhase(Entity boss, int value) => boss.SetBehaviourField(id, PROP_PHASE, value);
    public static int GetTargetLane(Entity boss) => boss.GetBehaviourField(id, PROP_TARGET_LANE);
    public static void SetTargetLane(Entity boss, int value) => boss.SetBehaviourField(id, PROP_TARGET_LANE, value);
}
