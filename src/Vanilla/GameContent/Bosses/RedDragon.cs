namespace Lumo.Vanilla.GameContent.Bosses;

/// <summary>Sits beside the lawn, eats what it likes, and breathes what it ate.</summary>
[AutoEntityBehaviourDefinition(VanillaBossNames.redDragon)]
public partial class RedDragon : BossBehaviour
{
    public const int PHASE_1 = 0;
    public const int PHASE_2 = 1;
    public const float ROAR_SECONDS = 2;
    public const float APPEAR_START_X = -1000;
    public const float APPEAR_START_Y = 160;

    private const float STUN_BLAST_RADIUS = 200;

    private static readonly RedDragonStateMachine stateMachine = new();
    private static readonly Detector landDetector = new CollisionDetector(true);
    private static readonly DamageEffectList crushEffects = new(VanillaDamageEffects.IMPACT, VanillaDamageEffects.IGNORE_ARMOR);

    public RedDragon(string nsp, string name) : base(nsp, name)
    {
        AddModifier(ColorModifier.Multiply(EngineEntityProps.TINT, PROP_TINT_MULTIPLIER, 0));
        AddModifier(new FloatModifier(EngineEntityProps.GRAVITY, NumberOperator.Multiply, PROP_GRAVITY_MULTIPLIER, 0));
        AddModifier(new FloatModifier(EngineEntityProps.GROUND_LIMIT_OFFSET, NumberOperator.Add, PROP_GROUND_LIMIT_OFFSET, 0));
        AddModifier(new BooleanModifier(EngineEntityProps.INVINCIBLE, PROP_INVINCIBLE, 0));
        AddModifier(new BooleanModifier(VanillaEntityProps.INVISIBLE, PROP_INVINCIBLE, 0));
    }

    public override void Init(Entity boss)
    {
        base.Init(boss);
        stateMachine.Init(boss);
        stateMachine.StartState(boss, STATE_IDLE);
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
        boss.SetAnimationFloat("HeadRotation", GetHeadRotation(boss));
        boss.SetAnimationFloat("Rotation", GetRotation(boss));
        boss.SetModelProperty("FireInMouth", GetFireInMouth(boss));
        boss.SetModelProperty("FireVariant", GetFireVariant(boss));
    }

    public static void SetAppear(Entity entity) => stateMachine.StartState(entity, STATE_APPEAR);

    public static void Stun(Entity dragon, float seconds)
    {
        stateMachine.StartState(dragon, STATE_STUNNED);
        stateMachine.GetSubStateTimer(dragon).ResetSeconds(seconds);
        Explosion.Spawn(dragon, dragon.GetCenter(), STUN_BLAST_RADIUS);
        dragon.PlaySound(VanillaSoundID.explosion);
        dragon.PlaySound(VanillaSoundID.meteorLand);
        dragon.Level.ShakeScreen(20, 0, 30);
    }

    public static void Roar(Entity entity) => Roar(entity, GetSpitSourcePosition(entity));

    public static void Roar(Entity entity, Vector3 position)
    {
        entity.SpawnWithParams(VanillaEffectID.amplifiedRoar, position);
        var time = Ticks.FromSeconds(ROAR_SECONDS);
        entity.Level.ShakeScreen(15, 0, time);
        entity.BossRoar(time);
        entity.PlaySound(VanillaSoundID.dragonGrowl);
    }

    public static void CheckDeath(Entity entity)
    {
        if (entity.IsDead)
            stateMachine.StartState(entity, STATE_DEATH);
    }

    /// <summary>On whatever is under it.</summary>
    public static void LandCrush(Entity entity) => Crush(entity, landDetector, crushEffects, heardAt: entity);

    // Half a second or so from being there.
    private static Vector3 Damp(Vector3 current, Vector3 target) => Ticks.SmoothDamp(current, target, DAMPING);
}
