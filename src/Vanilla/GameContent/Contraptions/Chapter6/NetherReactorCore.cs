namespace Lumo.Vanilla.GameContent.Contraptions.Chapter6;

/// <summary>Makes starshards inside the right pattern: four of one kind at its corners, four of another at its sides.</summary>
[AutoEntityBehaviourDefinition(VanillaContraptionNames.netherReactorCore)]
public class NetherReactorCore : AIEntityBehaviour
{
    public const float CHECK_INTERVAL_SECONDS = 1;

    public static readonly Vector2Int[] diagnoalOffsets = [new(-1, -1), new(1, -1), new(-1, 1), new(1, 1)];
    public static readonly Vector2Int[] straightOffsets = [new(-1, 0), new(0, -1), new(1, 0), new(0, 1)];

    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_PRODUCTION_TIMER = new("production_timer");
    public static readonly VanillaEntityPropertyMeta<float> PROP_MIN_PRODUCE_TIME = new("min_produce_time", 15f);
    public static readonly VanillaEntityPropertyMeta<float> PROP_MAX_PRODUCE_TIME = new("max_produce_time", 90f);
    public static readonly VanillaEntityPropertyMeta<float> PROP_QUALITY_DIVISOR = new("quality_divisor", 2000f);
    public static readonly VanillaEntityPropertyMeta<float> PROP_PRODUCE_SPEED_MULTIPLIER = new("production_speed_multiplier", 1f);
    public static readonly VanillaEntityPropertyMeta<bool> PROP_WORKING = new("working");

    public NetherReactorCore(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new FloatModifier(VanillaEntityProps.PRODUCE_SPEED, NumberOperator.Multiply, PROP_PRODUCE_SPEED_MULTIPLIER, 0));
        AddModifier(new BooleanModifier(LogicEntityProps.IS_LIGHT_SOURCE, PROP_WORKING, 0));
    }

    public override void Init(Entity entity)
    {
        base.Init(entity);
        SetProductionTimer(entity, new FrameTimer(Ticks.FromSeconds(entity.GetBehaviourField(PROP_MAX_PRODUCE_TIME))));
    }

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        if (entity.IsSecondsInterval(CHECK_INTERVAL_SECONDS))
            Check(entity);
        if (IsWorking(entity))
            Work(entity);
    }

    protected override void UpdateLogic(Entity entity)
    {
        base.UpdateLogic(entity);
        entity.SetAnimationBool("Working", IsWorking(entity));
        entity.SetAnimationFloat("Progress", GetProductionTimer(entity)?.GetPassedPercentage() ?? 0);
    }

    public static void Check(Entity entity)
    {
        var corner = CheckID(entity, diagnoalOffsets);
        var side = CheckID(entity, straightOffsets);
        var valid = IsValidPair(corner, side);
        SetProduceSpeedMultiplier(entity, valid ? CalculateProduceSpeedMultiplier(entity, corner, side) : 1);
        if (valid && !IsWorking(entity))
            entity.PlaySound(VanillaSoundID.ironCurtain);
        SetWorking(entity, valid);
    }

    public static void Work(Entity entity)
    {
        if (GetProductionTimer(entity) is not { } timer || !timer.RunToExpired(entity.GetProduceSpeed()))
            return;
        timer.Reset();
        entity.Spawn(VanillaPickupID.starshard, entity.GetCenter());
    }

    /// <summary>The one kind that fills all these cells, each with another entity.</summary>
    public static NamespaceID? CheckID(Entity entity, Vector2Int[] offsets)
    {
        if (entity.GetGrid() is not { } grid)
            return null;
        HashSet<Entity> found = [];
        NamespaceID? common = null;
        foreach (var offset in offsets)
        {
            if (entity.Level.GetGrid(grid.Column + offset.X, grid.Lane + offset.Y)?.GetMainEntity() is not { } neighbour || !found.Add(neighbour))
                return null;
            var id = neighbour.GetDefinitionID();
            if (common is not null && common != id)
                return null;
            common = id;
        }
        return common;
    }

    public static bool IsValidPair(NamespaceID? id1, NamespaceID? id2) => id1 is not null && id2 is not null && id1 != id2;

    public static float CalculateProduceSpeedMultiplier(Entity entity, NamespaceID? id1, NamespaceID? id2)
    {
        if (GetValue(entity.Level, id1) is not { } value1 || GetValue(entity.Level, id2) is not { } value2)
            return 1;
        var (divisor, minTime) = (entity.GetBehaviourField(PROP_QUALITY_DIVISOR), entity.GetBehaviourField(PROP_MIN_PRODUCE_TIME));
        if (divisor == 0 || minTime == 0)
            return 1;
        return 1 + Math.Clamp((value1 + value2) / divisor, 0, 1) * (entity.GetBehaviourField(PROP_MAX_PRODUCE_TIME) / minTime - 1);
    }

    private static int? GetValue(LevelEngine level, NamespaceID? id) =>
        level.Content.GetEntityDefinition(id) is { } definition && level.Content.GetRechargeDefinition(definition.GetRechargeID()) is { } recharge
            ? definition.GetCost() * recharge.GetQuality()
            : null;

    public static bool IsWorking(Entity entity) => entity.GetBehaviourField(PROP_WORKING);
    public static void SetWorking(Entity entity, bool value) => entity.SetBehaviourField(PROP_WORKING, value);
    public static FrameTimer? GetProductionTimer(Entity entity) => entity.GetBehaviourField(PROP_PRODUCTION_TIMER);
    public static void SetProductionTimer(Entity entity, FrameTimer? timer) => entity.SetBehaviourField(PROP_PRODUCTION_TIMER, timer);
    public static float GetProduceSpeedMultiplier(Entity entity) => entity.GetBehaviourField(PROP_PRODUCE_SPEED_MULTIPLIER);
    public static void SetProduceSpeedMultiplier(Entity entity, float value) => entity.SetBehaviourField(PROP_PRODUCE_SPEED_MULTIPLIER, value);
}
