namespace Lumo.Vanilla.GameContent.Contraptions.Chapter1;

/// <summary>Makes redstone, the energy of all machines. In the puzzle mode it gives up its redstone as it breaks.</summary>
[AutoEntityBehaviourDefinition(VanillaContraptionNames.furnace)]
public class Furnace : ContraptionBehaviour
{
    public const int EVOCATION_INTERVAL = 5;
    public const int EVOCATION_REDSTONES = 6;
    public const int EVOCATION_DURATION = EVOCATION_INTERVAL * EVOCATION_REDSTONES;

    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_EVOCATION_TIMER = new("EvocationTimer");
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_PRODUCTION_TIMER = new("ProductionTimer");
    public static readonly VanillaEntityPropertyMeta<int> PROP_DROPPED_REDSTONES = new("LastRemaionRedstones");
    public static readonly VanillaEntityPropertyMeta<bool> PROP_BURNING = new("burning", true);
    public static readonly VanillaBuffPropertyMeta<Color> PROP_COLOR_OFFSET = new("color_offset");

    private const int FIRST_PRODUCTION_MIN = 90;
    private const int FIRST_PRODUCTION_MAX = 375;
    private const int PRODUCTION_TIME = 720;
    private const int DEFAULT_ENERGY_VALUE = 25;

    public Furnace(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new ColorModifier(EngineEntityProps.COLOR_OFFSET, PROP_COLOR_OFFSET, 0));
        AddModifier(new BooleanModifier(VanillaEntityProps.IS_FIRE, BooleanOperator.And, PROP_BURNING, 0));
        AddModifier(new BooleanModifier(LogicEntityProps.IS_LIGHT_SOURCE, BooleanOperator.And, PROP_BURNING, 0));
    }

    public override void Init(Entity entity)
    {
        base.Init(entity);
        SetProductionTimer(entity, new FrameTimer(entity.RNG.Next(FIRST_PRODUCTION_MIN, FIRST_PRODUCTION_MAX)));
        SetEvocationTimer(entity, new FrameTimer(EVOCATION_DURATION));
        if (entity.Level.IsIZombie())
            entity.SetCanDeactive(false);
    }

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        if (entity.IsEvoked())
            EvokedUpdate(entity);
        else if (entity.Level.IsIZombie())
            PuzzleUpdate(entity);
        else
            ProductionUpdate(entity);
    }

    protected override void UpdateLogic(Entity entity)
    {
        base.UpdateLogic(entity);
        var level = entity.Level;
        var cold = entity.IsAIFrozen() || (level.IsIZombie() && GetDroppedRedstones(entity) >= level.GetIZFurnaceRedstoneCount());
        if (cold)
            entity.SetProperty(PROP_COLOR_OFFSET, Color.Clear);
        entity.SetBehaviourField(PROP_BURNING, !cold);
        entity.SetAnimationBool("Frozen", cold);
        entity.SetAnimationFloat("Glow", entity.GetProperty(PROP_COLOR_OFFSET).A);
    }

    public override void PostDeath(Entity entity, DeathInfo deathInfo)
    {
        base.PostDeath(entity, deathInfo);
        if (entity.Level.IsIZombie())
            DropRedstonesUpTo(entity, entity.Level.GetIZFurnaceRedstoneCount());
    }

    protected override void OnEvoke(Entity entity)
    {
        base.OnEvoke(entity);
        GetEvocationTimer(entity)?.Reset();
        entity.SetEvoked(true);
    }

    private static void ProductionUpdate(Entity entity)
    {
        if (GetProductionTimer(entity) is not { } timer)
            return;
        var ready = EnergyProduction.Run(entity, timer);
        entity.SetProperty(PROP_COLOR_OFFSET, EnergyProduction.GetGlow(entity.GetProperty(PROP_COLOR_OFFSET), timer));
        if (!ready)
            return;
        if (entity.IsFriendlyEntity())
        {
            entity.Produce(VanillaPickupID.redstone);
            entity.PlaySound(VanillaSoundID.throwSound);
        }
        else
        {
            EnergyProduction.Burn(entity.Level, VanillaPickupID.redstone, DEFAULT_ENERGY_VALUE);
        }

        timer.ResetTime(PRODUCTION_TIME);
    }

    private static void EvokedUpdate(Entity entity)
    {
        if (GetEvocationTimer(entity) is not { } timer)
            return;
        timer.Run();
        if (timer.PassedInterval(EVOCATION_INTERVAL))
        {
            entity.Produce(VanillaPickupID.redstone);
            entity.PlaySound(VanillaSoundID.potion);
        }

        if (timer.Expired)
            entity.SetEvoked(false);
    }

    private static void PuzzleUpdate(Entity entity)
    {
        var count = entity.Level.GetIZFurnaceRedstoneCount();
        var share = entity.GetMaxHealth() / count;
        var health = entity.IsFriendlyEntity() ? entity.Health : 0;
        if (share > 0)
            DropRedstonesUpTo(entity, (int)MathF.Floor(count - health / share));
    }

    private static void DropRedstonesUpTo(Entity entity, int target)
    {
        var dropped = GetDroppedRedstones(entity);
        if (target <= dropped)
            return;
        for (var i = dropped; i < target; i++)
            entity.Produce(VanillaPickupID.redstone);
        SetDroppedRedstones(entity, target);
    }

    public static FrameTimer? GetEvocationTimer(Entity entity) => entity.GetBehaviourField(PROP_EVOCATION_TIMER);
    public static void SetEvocationTimer(Entity entity, FrameTimer? timer) => entity.SetBehaviourField(PROP_EVOCATION_TIMER, timer);
    public static FrameTimer? GetProductionTimer(Entity entity) => entity.GetBehaviourField(PROP_PRODUCTION_TIMER);
    public static void SetProductionTimer(Entity entity, FrameTimer? timer) => entity.SetBehaviourField(PROP_PRODUCTION_TIMER, timer);
    public static int GetDroppedRedstones(Entity entity) => entity.GetBehaviourField(PROP_DROPPED_REDSTONES);
    public static void SetDroppedRedstones(Entity entity, int value) => entity.SetBehaviourField(PROP_DROPPED_REDSTONES, value);
}
