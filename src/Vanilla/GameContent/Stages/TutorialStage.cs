namespace Lumo.Vanilla.GameContent.Stages;

/// <summary>The first lesson: blueprints, redstone, furnaces, walls, mines and the pickaxe.</summary>
[AutoStageDefinition(VanillaStageNames.tutorial)]
public class TutorialStage(string nsp, string name)
    : TutorialStageBase(nsp, name, PROP_STATE, PROP_TUTORIAL_TIMER, VanillaStrings.CONTEXT_ADVICE_TUTORIAL, steps)
{
    public static readonly VanillaLevelPropertyMeta<int> PROP_STATE = new("state");
    public static readonly VanillaLevelPropertyMeta<FrameTimer> PROP_TUTORIAL_TIMER = new("tutorialTimer");
    public static readonly VanillaLevelPropertyMeta<RandomGenerator> PROP_TUTORIAL_RNG = new("tutorialRNG");

    private const float START_ENERGY = 150;
    private const int SHORT_PICKUP_TIME = 30;

    private static readonly NamespaceID[] blueprints =
        [VanillaContraptionID.dispenser, VanillaContraptionID.furnace, VanillaContraptionID.obsidian, VanillaContraptionID.mineTNT];

    private static readonly TutorialStep[] steps =
    [
        new("点击器械卡牌选中器械！")
        {
            Start = static level =>
            {
                foreach (var id in blueprints[1..])
                    LockBlueprint(level, id);
                level.AddBuff<TutorialPickaxeDisableBuff>();
                level.SetNoEnergy(true);
                level.GetSeedPack(VanillaContraptionID.dispenser)?.SetTwinkling(true);
                PointToBlueprint(level, VanillaContraptionID.dispenser);
            },
            Goal = static level => level.GetHeldSeedEntityID() == VanillaContraptionID.dispenser,
        },
        new("点击草坪放置器械！")
        {
            Start = static level => StopPointing(level, VanillaContraptionID.dispenser),
            Update = static level => PointToBlueprintUntilHeld(level, VanillaContraptionID.dispenser),
            Goal = static level => level.EntityExists(VanillaContraptionID.dispenser),
        },
        new("干得漂亮！")
        {
            Start = static level => level.SetNoEnergy(false),
            Goal = static level => level.EntityExists(VanillaPickupID.redstone),
        },
        new("点击红石收集能量！")
        {
            // One that lies too long makes way for the next.
            Update = static level =>
            {
                if (level.FindFirstEntity(VanillaPickupID.redstone) is { } redstone)
                    level.SetHintArrowPointToEntity(redstone);
            },
            Goal = static level => level.EntityExists(static entity => entity.IsEntityOf(VanillaPickupID.redstone) && entity.IsCollected()),
        },
        new("收集足够的能量来放置器械！")
        {
            Start = static level => level.HideHintArrow(),
            Goal = static level => level.Energy >= 100,
        },
        new("用发射器干掉僵尸！")
        {
            Start = static level => level.SpawnEnemy(VanillaSpawnID.zombie, GetLaneWithoutDispensers(level)),
            Goal = HasNoEnemyLeft,
        },
        new("干得漂亮！") { Time = SHORT_WAIT },
        new("选择熔炉并放置！")
        {
            Start = static level => Introduce(level, VanillaContraptionID.furnace),
            Update = static level => StopPointingOncePicked(level, VanillaContraptionID.furnace),
            Goal = static level => level.EntityExists(VanillaContraptionID.furnace),
        },
        new("熔炉能为你提供额外的红石！") { Time = SHORT_WAIT },
        new("熔炉越多，你放器械的速度就越快！") { Time = SHORT_WAIT },
        new("请至少放下三个熔炉！")
        {
            Goal = static level => level.GetEntityCount(VanillaContraptionID.furnace) >= 3 && level.Energy >= 50,
        },
        new("用黑曜石来挡住僵尸的进攻！")
        {
            Start = static level =>
            {
                Introduce(level, VanillaContraptionID.obsidian);
                SpawnWoundedHelmet(level);
            },
            Update = static level => StopPointingOncePicked(level, VanillaContraptionID.obsidian),
            Goal = HasNoEnemyLeft,
            LostAdvice = VanillaStrings.DEATH_MESSAGE_OBSIDIAN_LESSON_LOST,
        },
        new("干得漂亮！")
        {
            Start = static level => StopTwinkling(level, VanillaContraptionID.obsidian),
            Time = SHORT_WAIT,
        },
        new("地雷TNT在一段时间的填装后能炸飞敌人！")
        {
            Start = static level => Introduce(level, VanillaContraptionID.mineTNT),
            Goal = static level => level.GetHeldSeedEntityID() == VanillaContraptionID.mineTNT,
        },
        new("用地雷TNT炸死铁盔僵尸！")
        {
            Start = static level =>
            {
                StopPointing(level, VanillaContraptionID.mineTNT);
                level.SpawnEnemy(VanillaSpawnID.ironHelmettedZombie, GetLaneWithoutDispensers(level));
            },
            Goal = HasNoEnemyLeft,
            LostAdvice = VanillaStrings.DEATH_MESSAGE_MINE_LESSON_LOST,
        },
        new("干得漂亮！") { Time = SHORT_WAIT },
        new("最后，镐子能够挖掉你所放下的器械！")
        {
            Start = static level =>
            {
                level.RemoveBuffs<TutorialPickaxeDisableBuff>();
                level.SetNoEnergy(true);
                level.SetHintArrowPointToPickaxe();
            },
            Update = ShortenPickups,
            Goal = static level => level.IsHoldingPickaxe(),
        },
        new("试着挖掉所有器械！")
        {
            Start = static level => level.HideHintArrow(),
            Update = ShortenPickups,
            Goal = static level => !level.EnumerateEntities(EntityTypes.PLANT).GetEnumerator().MoveNext(),
        },
    ];

    public static readonly string[] tutorialStrings = [.. steps.Select(static step => step.Advice)];

    protected override string LostAdvice => VanillaStrings.DEATH_MESSAGE_LESSON_LOST;

    public override void OnStart(LevelEngine level)
    {
        base.OnStart(level);
        SetTutorialTimer(level, new FrameTimer(SHORT_WAIT));
        SetTutorialRNG(level, level.CreateRNG());
        level.SetEnergy(START_ENERGY);
        level.GiveBlueprints(blueprints);
        StartState(level, 0);
    }

    /// <summary>A lane that a zombie can walk along without being shot.</summary>
    public static int GetLaneWithoutDispensers(LevelEngine level)
    {
        var lanes = level.GetAllLanes().ToList();
        foreach (var dispenser in level.FindEntities(VanillaContraptionID.dispenser))
            lanes.Remove(dispenser.GetLane());
        var rng = GetTutorialRNG(level);
        if (lanes.Count == 0)
            return rng?.Next(0, level.GetMaxLaneCount()) ?? 0;
        return rng is null ? lanes[0] : lanes.Random(rng);
    }

    private static void SpawnWoundedHelmet(LevelEngine level)
    {
        var lane = level.FindFirstEntity(VanillaContraptionID.dispenser)?.GetLane()
            ?? GetTutorialRNG(level)?.Next(0, level.GetMaxLaneCount()) ?? 0;
        var armor = level.SpawnEnemy(VanillaSpawnID.ironHelmettedZombie, lane)?.GetMainArmor();
        armor?.Health = armor.GetMaxHealth() * 0.5f;
    }

    private static void StopPointingOncePicked(LevelEngine level, NamespaceID id)
    {
        if (level.GetHeldSeedEntityID() == id)
            StopPointing(level, id);
    }

    private static void StopPointing(LevelEngine level, NamespaceID id)
    {
        StopTwinkling(level, id);
        level.HideHintArrow();
    }

    private static void ShortenPickups(LevelEngine level)
    {
        foreach (var pickup in level.EnumerateEntities(EntityTypes.PICKUP))
            pickup.Timeout = Math.Min(pickup.Timeout, SHORT_PICKUP_TIME);
    }

    protected override void End(LevelEngine level)
    {
        RemoveEffects(level, VanillaEffectID.fragment);
        BecomeStage(level, VanillaStageID.prologue, StopAllTwinkling, VanillaTalkID.tutorial, 3);

        void StopAllTwinkling()
        {
            foreach (var pack in level.GetAllSeedPacks())
                pack?.SetTwinkling(false);
        }
    }

    public static RandomGenerator? GetTutorialRNG(LevelEngine level) => level.GetProperty(PROP_TUTORIAL_RNG);
    public static void SetTutorialRNG(LevelEngine level, RandomGenerator? value) => level.SetProperty(PROP_TUTORIAL_RNG, value);
}
