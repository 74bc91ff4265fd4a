namespace Lumo.Vanilla.GameContent.Enemies;

/// <summary>Throws fire, frost or lightning, whichever it has studied.</summary>
[AutoEntityBehaviourDefinition(VanillaEnemyNames.skeletonMage)]
public class SkeletonMage : AIEntityBehaviour
{
    public const int STATE_WALK = LogicEnemyStates.WALK;
    public const int STATE_CAST = LogicEnemyStates.CAST;
    public const int STATE_RANGED_ATTACK = LogicEnemyStates.RANGED_ATTACK;
    public const int ATTACK_STATE_CAST = 0;
    public const int ATTACK_STATE_FIRE = 1;
    public const int ATTACK_STATE_RESTORE = 2;
    public const int ATTACK_CAST_TIME = 5;
    public const int ATTACK_FIRE_TIME = 5;
    public const int ATTACK_RESTORE_TIME = 20;
    public const int VARIANT_RANDOM = 0;
    public const int VARIANT_FIRE = 1;
    public const int VARIANT_FROST = 2;
    public const int VARIANT_LIGHTNING = 3;

    public static readonly VanillaEntityPropertyMeta<int> PROP_ATTACK_STATE = new("attackState");
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_ATTACK_TIMER = new("attackTimer");
    public static readonly VanillaEntityPropertyMeta<NamespaceID> PROP_PROJECTILE_ID = new("projectile_id");

    private const int LIGHTNING_BOLTS = 3;
    private const float LIGHTNING_SPEED = 0.4f;
    private const float BOLT_DAMAGE = 0.2f;
    private const float FIREBALL_DAMAGE = 0.8f;

    private static readonly int[] mageVariants = [VARIANT_FIRE, VARIANT_FROST, VARIANT_LIGHTNING];

    private readonly Detector detector = new DispenserDetector { ignoreLowEnemy = true, ignoreHighEnemy = true };

    public SkeletonMage(string nsp, string name) : base(nsp, name) =>
        AddModifier(new NamespaceIDModifier(VanillaEntityProps.PROJECTILE_ID, SetOperator.Set, PROP_PROJECTILE_ID, 0));

    public override void Init(Entity entity)
    {
        base.Init(entity);
        SetStateTimer(entity, new FrameTimer(ATTACK_CAST_TIME));
        if (entity.GetVariant() == VARIANT_RANDOM)
            entity.SetVariant(mageVariants.Random(entity.RNG));
    }

    protected override void UpdateLogic(Entity entity)
    {
        base.UpdateLogic(entity);
        entity.SetBehaviourField(PROP_PROJECTILE_ID, entity.GetVariant() switch
        {
            VARIANT_LIGHTNING => VanillaProjectileID.chargedBolt,
            VARIANT_FROST => VanillaProjectileID.iceBolt,
            _ => VanillaProjectileID.fireball,
        });
    }

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        switch (entity.State)
        {
            case STATE_WALK: UpdateStateWalk(entity); break;
            case STATE_CAST: UpdateStateCast(entity); break;
            case STATE_RANGED_ATTACK: UpdateStateAttack(entity); break;
        }
    }

    protected virtual bool CanShoot(Entity enemy) =>
        enemy.Position.X <= enemy.Level.GetEntityColumnX(enemy.Level.GetMaxColumnCount() - 1);
    protected virtual Entity? FindTarget(Entity entity) => detector.Detect(entity)?.Entity;

    private void UpdateStateWalk(Entity entity)
    {
        UpdateTarget(entity);
        GetStateTimer(entity)?.ResetTime(ATTACK_CAST_TIME);
    }

    private static void UpdateStateCast(Entity entity)
    {
        if (GetStateTimer(entity) is not { } timer || !timer.RunToExpired(entity.GetAttackSpeed()))
            return;
        SetAttackState(entity, ATTACK_STATE_FIRE);
        timer.ResetTime(ATTACK_FIRE_TIME);
    }

    private void UpdateStateAttack(Entity entity)
    {
        if (GetStateTimer(entity) is not { } timer || !timer.RunToExpired(entity.GetAttackSpeed()))
            return;
        if (GetAttackState(entity) == ATTACK_STATE_FIRE)
        {
            SetAttackState(entity, ATTACK_STATE_RESTORE);
            timer.ResetTime(ATTACK_RESTORE_TIME);
            Shoot(entity);
        }
        else if (GetAttackState(entity) == ATTACK_STATE_RESTORE)
        {
            UpdateTarget(entity);
            SetAttackState(entity, ATTACK_STATE_CAST);
            timer.ResetTime(ATTACK_CAST_TIME);
        }
    }

    private void UpdateTarget(Entity entity) => entity.Target = CanShoot(entity) ? FindTarget(entity) : null;

    private static void Shoot(Entity entity)
    {
        var param = entity.GetShootParams();
        var count = 1;
        switch (entity.GetVariant())
        {
            case VARIANT_LIGHTNING:
                param.damage = entity.GetDamage() * BOLT_DAMAGE;
                param.soundID = null;
                param.velocity *= LIGHTNING_SPEED;
                count = LIGHTNING_BOLTS;
                break;
            case VARIANT_FROST:
                param.damage = entity.GetDamage() * BOLT_DAMAGE;
                param.soundID = VanillaSoundID.snow;
                break;
            default:
                param.damage = entity.GetDamage() * FIREBALL_DAMAGE;
                param.soundID = VanillaSoundID.fire;
                break;
        }

        for (var i = 0; i < count; i++)
            entity.ShootProjectile(param);
    }

    public static int GetAttackState(Entity entity) => entity.GetBehaviourField(PROP_ATTACK_STATE);
    public static void SetAttackState(Entity entity, int value) => entity.SetBehaviourField(PROP_ATTACK_STATE, value);
    public static FrameTimer? GetStateTimer(Entity entity) => entity.GetBehaviourField(PROP_ATTACK_TIMER);
    public static void SetStateTimer(Entity entity, FrameTimer? value) => entity.SetBehaviourField(PROP_ATTACK_TIMER, value);
}

[AutoEntityBehaviourDefinition("skeleton_mage/state")]
public class SkeletonMage_StateBehaviour(string nsp, string name) : EnemyStateBehaviour(nsp, name)
{
    protected override int GetActiveState(Entity enemy)
    {
        if (!enemy.Target.ExistsAndAlive())
            return base.GetActiveState(enemy);
        return SkeletonMage.GetAttackState(enemy) == SkeletonMage.ATTACK_STATE_CAST
            ? SkeletonMage.STATE_CAST
            : SkeletonMage.STATE_RANGED_ATTACK;
    }
}
