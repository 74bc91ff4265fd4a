namespace Lumo.Vanilla.GameContent.Enemies;

/// <summary>Comes down over a cell, does what its kind does there, and flies off.</summary>
[AutoEntityBehaviourDefinition(VanillaEnemyNames.undeadFlyingObject)]
public partial class UndeadFlyingObject(string nsp, string name) : AIEntityBehaviour(nsp, name), IDeathEffectsBehaviour
{
    public const int VARIANT_RED = 0;
    public const int VARIANT_GREEN = 1;
    public const int VARIANT_BLUE = 2;
    public const int VARIANT_RAINBOW = 3;
    public const int STATE_IDLE = LogicEnemyStates.IDLE;
    public const int STATE_DEATH = LogicEnemyStates.DEATH;
    public const int STATE_LEAVE = LogicEnemyStates.LEAVE;
    public const int STATE_STAY = VanillaEnemyStates.UFO_STAY;
    public const int STATE_ACT = VanillaEnemyStates.UFO_ACT;
    public const float EXPLOSION_RADIUS = 24;

    public static readonly VanillaEntityPropertyMeta<int> PROP_TARGET_GRID_X = new("target_grid_x");
    public static readonly VanillaEntityPropertyMeta<int> PROP_TARGET_GRID_Y = new("target_grid_y");
    public static readonly VanillaEntityPropertyMeta<int> PROP_UFO_STATE = new("ufo_state", STATE_STAY);
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_STATE_TIMER = new("state_timer");

    private const float ARRIVAL_VOLUME = 0.5f;

    private static readonly NamespaceID id = VanillaEnemyID.undeadFlyingObject;
    private static readonly DamageEffectList fallEffects = new(VanillaDamageEffects.SELF_DAMAGE);

    private static readonly SortedList<int, UFOBehaviour> behaviours = new()
    {
        [VARIANT_RED] = new UFOBehaviourRed(),
        [VARIANT_GREEN] = new UFOBehaviourGreen(),
        [VARIANT_BLUE] = new UFOBehaviourBlue(),
        [VARIANT_RAINBOW] = new UFOBehaviourRainbow(),
    };

    public override void Init(Entity entity)
    {
        base.Init(entity);
        SetTargetGridX(entity, entity.GetColumn());
        SetTargetGridY(entity, entity.GetLane());
        var fly = entity.AddBuff<FlyBuff>();
        fly.SetProperty(FlyBuff.PROP_MAX_FLY_SPEED, MAX_FLY_SPEED);
        Steer(fly, FLY_HEIGHT, FLY_SPEED_ENTER, FLY_SPEED_FACTOR_ENTER);
        if (!entity.IsPreviewEnemy())
            entity.PlaySound(VanillaSoundID.ufo, 1, ARRIVAL_VOLUME);
    }

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        GetBehaviour(entity)?.UpdateActionState(entity, entity.State);
    }

    protected override void UpdateLogic(Entity entity)
    {
        base.UpdateLogic(entity);
        if (entity.IsOnGround)
            entity.Die(fallEffects, entity);
        entity.SetAnimationBool("SpotlightOn", entity.State == STATE_ACT);
        GetBehaviour(entity)?.UpdateLogic(entity);
    }

    public override void PostDeath(Entity entity, DeathInfo deathInfo)
    {
        base.PostDeath(entity, deathInfo);
        GetBehaviour(entity)?.PostDeath(entity, deathInfo);
        entity.Remove();
    }

    public void DeathEffects(Entity entity, DeathInfo deathInfo) => ReverseSatellite.Crash(entity, EXPLOSION_RADIUS);

    public static bool IsUFO(Entity entity) => entity.IsEntityOf(id);

    private static UFOBehaviour? GetBehaviour(Entity entity) => behaviours.GetValueOrDefault(entity.GetVariant());

    public static int GetTargetGridX(Entity entity) => entity.GetBehaviourField(id, PROP_TARGET_GRID_X);
    public static void SetTargetGridX(Entity entity, int value) => entity.SetBehaviourField(id, PROP_TARGET_GRID_X, value);
    public static int GetTargetGridY(Entity entity) => entity.GetBehaviourField(id, PROP_TARGET_GRID_Y);
    public static void SetTargetGridY(Entity entity, int value) => entity.SetBehaviourField(id, PROP_TARGET_GRID_Y, value);
    public static int GetUFOState(Entity entity) => entity.GetBehaviourField(id, PROP_UFO_STATE);
    public static void SetUFOState(Entity entity, int value) => entity.SetBehaviourField(id, PROP_UFO_STATE, value);
    public static FrameTimer? GetStateTimer(Entity entity) => entity.GetBehaviourField(id, PROP_STATE_TIMER);
    public static void SetStateTimer(Entity entity, FrameTimer? value) => entity.SetBehaviourField(id, PROP_STATE_TIMER, value);
}

[AutoEntityBehaviourDefinition("undead_flying_object/state")]
public class UndeadFlyingObject_StateBehaviour(string nsp, string name) : EnemyStateBehaviour(nsp, name)
{
    protected override int GetActiveState(Entity enemy) => UndeadFlyingObject.GetUFOState(enemy);
}
