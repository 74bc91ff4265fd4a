namespace Lumo.Vanilla.GameContent.Bosses;

/// <summary>Hops about the lawn, spits, extorts, and makes fun of all the other bosses.</summary>
[AutoEntityBehaviourDefinition(VanillaBossNames.lockedChest)]
public partial class LockedChest : BossBehaviour
{
    public const int PHASE_1 = 0;
    public const int PHASE_2 = 1;
    public const float PHASE_2_THRESOLD = 0.75f;
    public const int MAX_REVIVE_TIMES = 3;
    public const float REVIVAL_HEALTH_PERCENTAGE = 0.1f;

    private const float PHASE_STUN_SECONDS = 5;
    private const int SOULS = 20;
    private const float SOUL_SPEED = 10;

    private static readonly LockedChestStateMachine stateMachine = new();

    public LockedChest(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new BooleanModifier(EngineEntityProps.FLIP_X, PROP_FLIP_X, Priorities.LATE));
        AddModifier(new FloatModifier(EngineEntityProps.GRAVITY, NumberOperator.Multiply, PROP_GRAVITY_MULTIPLIER, 0));
        AddModifier(new Vector3Modifier(EngineEntityProps.DISPLAY_SCALE, NumberOperator.Multiply, PROP_SCALE_MULTIPLIER, 0));
        AddModifier(new Vector3Modifier(EngineEntityProps.SCALE, NumberOperator.Multiply, PROP_SCALE_MULTIPLIER, 0));
        AddModifier(new Vector3Modifier(LogicEntityProps.SHADOW_SCALE, NumberOperator.Multiply, PROP_SCALE_MULTIPLIER, 0));
    }

    public override void Init(Entity boss)
    {
        base.Init(boss);
        stateMachine.Init(boss);
        stateMachine.StartState(boss, STATE_IDLE);
        boss.CollisionMaskHostile |= EntityCollisionHelper.MASK_PLANT;
    }

    protected override void UpdateAI(Entity boss)
    {
        base.UpdateAI(boss);
        stateMachine.UpdateAI(boss);
    }

    protected override void UpdateLogic(Entity boss)
    {
        base.UpdateLogic(boss);
        stateMachine.UpdateLogic(boss);
        if (GetPhase(boss) == PHASE_1 && boss.Health < boss.GetMaxHealth() * PHASE_2_THRESOLD)
            BreakChains(boss);
        // As stone it does not leave the state, which would end the leap.
        if (boss.IsAIFrozen() && boss.State is STATE_SMASH or STATE_FIVE_SMASHES or STATE_GIANTIZE)
            StopLeap(boss);
        // A stun that comes after its death must not keep it here.
        if (boss.IsDead && boss.State != STATE_DEATH)
            stateMachine.StartState(boss, STATE_DEATH);
        boss.SetAnimationInt("Phase", GetPhase(boss));
        boss.SetModelProperty("Phase", GetPhase(boss));
    }

    public override void PostCollision(EntityCollision collision, int state)
    {
        base.PostCollision(collision, state);
        var (chest, other) = (collision.Entity, collision.Other);
        if (state == EntityCollisionHelper.STATE_ENTER
            && other.IsEntityOf(VanillaContraptionID.amethystPylon)
            && other.GetCenter().Y < chest.Position.Y
            && chest.State == STATE_SMASH
            && stateMachine.GetSubState(chest) == HighJumpState.SUBSTATE_FALL)
            PrickHighJump(chest, other);
    }

    public override void PostDeath(Entity boss, DeathInfo deathInfo)
    {
        base.PostDeath(boss, deathInfo);
        stateMachine.StartState(boss, STATE_DEATH);
    }

    public static void Stun(Entity chest, float seconds)
    {
        stateMachine.StartState(chest, STATE_STUNNED);
        stateMachine.GetStateTimer(chest).ResetSeconds(seconds);
        chest.PlaySound(VanillaSoundID.stunned);
    }

    /// <summary>Comes down from the sky onto that point.</summary>
    public static Entity? SmashAppear(LevelEngine level, Vector3 position, Entity? spawner, SpawnParams? param)
    {
        if (level.Spawn(VanillaBossID.lockedChest, position, spawner, param) is not { } chest)
            return null;
        SetNextJumpTarget(chest, position);
        stateMachine.StartState(chest, STATE_SMASH);
        stateMachine.StartSubState(chest, HighJumpState.SUBSTATE_FALL);
        return chest;
    }

    /// <summary>It comes back angry, wary of pylons, and out of jokes.</summary>
    public static void SetRevivedParams(SpawnParams param, int revivedTimes)
    {
        param.SetProperty(PROP_HAVE_BEEN_PRICKED, true);
        param.SetProperty(PROP_NEXT_JOKE, JOKE_COUNT);
        param.SetProperty(PROP_PHASE, PHASE_2);
        param.SetProperty(PROP_REVIVED_TIMES, revivedTimes);
    }

    /// <summary>For good, with all the souls in it.</summary>
    public static void ReallyDestroy(Entity entity)
    {
        entity.CreateFragmentAndPlay(fragmentID: VanillaFragmentID.woodenDropper);
        Explosion.Spawn(entity, entity.GetCenter(), 120);
        entity.PlaySound(VanillaSoundID.explosion);
        entity.Level.ShakeScreen(15, 0, 10);
        for (var i = 0; i < SOULS; i++)
        {
            var x = entity.RNG.Next(-SOUL_SPEED, SOUL_SPEED);
            var y = entity.RNG.Next(-SOUL_SPEED, SOUL_SPEED);
            var z = entity.RNG.Next(-SOUL_SPEED, SOUL_SPEED);
            var param = entity.GetSpawnParams();
            param.SetProperty(EngineEntityProps.GRAVITY, -1);
            entity.Spawn(VanillaEffectID.soulEffect, entity.GetCenter(), param)?.Velocity = new Vector3(x, y, z);
        }

        entity.PlaySound(VanillaSoundID.wood);
        entity.Remove();
    }

    private static void BreakChains(Entity boss)
    {
        Stun(boss, PHASE_STUN_SECONDS);
        boss.CreateFragmentAndPlay(fragmentID: VanillaFragmentID.furnace);
        boss.PlaySound(VanillaSoundID.chainsBreak);
        SetPhase(boss, PHASE_2);
        stateMachine.SetNextStateIndex(boss, 1);
    }
}
