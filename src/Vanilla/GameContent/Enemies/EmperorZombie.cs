namespace Lumo.Vanilla.GameContent.Enemies;

/// <summary>Gives its subjects divine shields.</summary>
[AutoEntityBehaviourDefinition(VanillaEnemyNames.emperorZombie)]
public class EmperorZombie(string nsp, string name) : CasterBehaviour(nsp, name, PROP_STATE_TIMER, CAST_COOLDOWN, SHIELD_DETECT_TIME)
{
    public const int CAST_COOLDOWN = 150;
    public const int SHIELD_DETECT_TIME = 30;
    public const float SHIELD_RADIUS = 120;

    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_STATE_TIMER = new("StateTimer");

    private const int MAX_SHIELDS = 10;

    private readonly Detector shieldDetector = new EmperorZombieShieldDetector(SHIELD_RADIUS);

    protected override bool TryCast(Entity entity)
    {
        using var lease = ListPool<Entity>.Rent(out var detected);
        shieldDetector.DetectEntities(entity, detected);
        if (detected.Count == 0)
            return false;
        StartCasting(entity);
        entity.PlaySound(VanillaSoundID.divineShieldCast);
        GrantShields(entity, detected);
        return true;
    }

    private static void GrantShields(Entity entity, List<Entity> targets)
    {
        foreach (var target in targets.RandomTake(MAX_SHIELDS, entity.RNG))
            target.AddBuff<DivineShieldBuff>();
    }
}
