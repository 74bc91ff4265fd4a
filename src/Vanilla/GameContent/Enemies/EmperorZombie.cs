namespace Lumo.Vanilla.GameContent.Enemies;

/// <summary>Gives its subjects divine shields.</summary>
[AutoEntityBehaviourDefinition(VanillaEnemyNames.emperorZombie)]
public class EmperorZombie(string nsp, string name) : AIEntityBehaviour(nsp, name)
{
    public const int STATE_WALK = LogicEnemyStates.WALK;
    public const int STATE_MELEE_ATTACK = LogicEnemyStates.MELEE_ATTACK;
    public const int STATE_CAST = LogicEnemyStates.CAST;
    public const int CAST_COOLDOWN = 150;
    public const int CAST_TIME = 30;
    public const int SHIELD_DETECT_TIME = 30;
    public const float SHIELD_RADIUS = 120;

    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_STATE_TIMER = new("StateTimer");

    private const int MAX_SHIELDS = 10;

    private readonly Detector shieldDetector = new EmperorZombieShieldDetector(SHIELD_RADIUS);

    public override void Init(Entity entity)
    {
        base.Init(entity);
        SetStateTimer(entity, new FrameTimer(CAST_COOLDOWN));
    }

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        if (entity.IsDead || entity.State == STATE_MELEE_ATTACK)
            return;
        if (GetStateTimer(entity) is not { } timer || !timer.RunToExpired(entity.GetAttackSpeed()))
            return;
        if (entity.State == STATE_CAST)
        {
            EndCasting(entity);
            return;
        }

        using var lease = ListPool<Entity>.Rent(out var detected);
        shieldDetector.DetectEntities(entity, detected);
        if (detected.Count == 0)
        {
            timer.ResetTime(SHIELD_DETECT_TIME);
            return;
        }

        StartCasting(entity);
        GrantShields(entity, detected);
    }

    public override void PostDeath(Entity entity, DeathInfo deathInfo)
    {
        base.PostDeath(entity, deathInfo);
        if (entity.State == STATE_CAST)
            EndCasting(entity);
    }

    private static void StartCasting(Entity entity)
    {
        entity.SetCasting(true);
        entity.PlaySound(VanillaSoundID.divineShieldCast);
        GetStateTimer(entity)?.ResetTime(CAST_TIME);
    }

    private static void EndCasting(Entity entity)
    {
        entity.SetCasting(false);
        GetStateTimer(entity)?.ResetTime(CAST_COOLDOWN);
    }

    private static void GrantShields(Entity entity, List<Entity> targets)
    {
        foreach (var target in targets.RandomTake(MAX_SHIELDS, entity.RNG))
            target.AddBuff<DivineShieldBuff>();
    }

    public static FrameTimer? GetStateTimer(Entity entity) => entity.GetBehaviourField(PROP_STATE_TIMER);
    public static void SetStateTimer(Entity entity, FrameTimer? value) => entity.SetBehaviourField(PROP_STATE_TIMER, value);
}
