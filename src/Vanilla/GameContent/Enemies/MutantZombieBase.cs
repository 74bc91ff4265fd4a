namespace Lumo.Vanilla.GameContent.Enemies;

/// <summary>A giant with a weapon and an imp on its back.</summary>
[PropertyRegistryRegion(PROP_REGION)]
public abstract partial class MutantZombieBase(string nsp, string name) : EnemyBehaviour(nsp, name)
{
    public const int STATE_IDLE = LogicEnemyStates.IDLE;
    public const int STATE_WALK = LogicEnemyStates.WALK;
    public const int STATE_DEATH = LogicEnemyStates.DEATH;
    public const int STATE_SMASH = VanillaEnemyStates.MUTANT_ZOMBIE_SMASH;
    public const int STATE_THROW = VanillaEnemyStates.MUTANT_ZOMBIE_THROW;

    public static readonly VanillaEntityPropertyMeta<bool> FIELD_HAS_IMP = new("HasImp");
    public static readonly VanillaEntityPropertyMeta<int> FIELD_WEAPON = new("Weapon");

    private const string PROP_REGION = "mutant_zombie_base";
    private const int WEAPON_COUNT = 3;
    private const int NO_WEAPON = -1;
    private const float HAMMER_REACH = 40;
    private const float THROW_HEALTH = 0.5f;

    private static readonly MutantZombieStateMachine stateMachine = new();
    private static readonly Detector attackDetector = new MutantZombieDetector(0);
    private static readonly Detector hammerDetector = new MutantZombieDetector(HAMMER_REACH) { canDetectInvisible = true };

    public override void Init(Entity entity)
    {
        base.Init(entity);
        stateMachine.Init(entity);
        stateMachine.StartState(entity, STATE_IDLE);
        SetHasImp(entity, true);
        SetWeapon(entity, entity.RNG.Next(WEAPON_COUNT));
    }

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        stateMachine.UpdateAI(entity);
    }

    protected override void UpdateLogic(Entity entity)
    {
        base.UpdateLogic(entity);
        stateMachine.UpdateLogic(entity);
        entity.SetModelProperty("NoImp", !HasImp(entity));
        entity.SetModelProperty("Weapon", entity.State == STATE_DEATH ? NO_WEAPON : GetWeapon(entity));
    }

    public override void PostDeath(Entity entity, DeathInfo deathInfo)
    {
        base.PostDeath(entity, deathInfo);
        if (!entity.WillRemoveOnDeath(deathInfo))
            stateMachine.StartState(entity, STATE_DEATH);
    }

    public static void UpdateState(Entity zombie)
    {
        var state = GetWantedState(zombie);
        if (state != zombie.State)
            stateMachine.StartState(zombie, state);
    }

    /// <summary>Hurt, and still far from the house: time to send the imp ahead.</summary>
    public static bool CheckThrow(Entity zombie)
    {
        var level = zombie.Level;
        return HasImp(zombie)
            && zombie.Health < zombie.GetMaxHealth() * THROW_HEALTH
            && Detection.IsInTheRearOf(zombie, level.GetColumnX(level.GetMaxColumnCount() / 2 + 1));
    }

    public static bool CheckAttackTarget(Entity zombie) => attackDetector.DetectExists(zombie);

    private static int GetWantedState(Entity zombie)
    {
        if (zombie.IsDead)
            return STATE_DEATH;
        if (zombie.IsPreviewEnemy())
            return STATE_IDLE;
        if (CheckThrow(zombie))
            return STATE_THROW;
        return CheckAttackTarget(zombie) ? STATE_SMASH : STATE_WALK;
    }

    public static bool HasImp(Entity entity) => entity.GetProperty(FIELD_HAS_IMP);
    public static void SetHasImp(Entity entity, bool value) => entity.SetProperty(FIELD_HAS_IMP, value);
    public static int GetWeapon(Entity entity) => entity.GetProperty(FIELD_WEAPON);
    public static void SetWeapon(Entity entity, int value) => entity.SetProperty(FIELD_WEAPON, value);
}
