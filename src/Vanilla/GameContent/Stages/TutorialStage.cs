namespace Lumo.Vanilla.GameContent.Stages;

/// <summary>The first lesson: blueprints, redstone, furnaces, walls, mines and the pickaxe.</summary>
[AutoStageDefinition(VanillaStageNames.tutorial)]
public class TutorialStage(string nsp, string name) : TutorialStageBase(nsp, name, VanillaStrings.CONTEXT_ADVICE_TUTORIAL, tutorialStrings)
{
    public static readonly VanillaLevelPropertyMeta<int> PROP_STATE = new("state");
    public static readonly VanillaLevelPropertyMeta<FrameTimer> PROP_TUTORIAL_TIMER = new("tutorialTimer");
    public static readonly VanillaLevelPropertyMeta<RandomGenerator> PROP_TUTORIAL_RNG = new("tutorialRNG");

    public static readonly string[] tutorialStrings =
    [
        "点击器械卡牌选中器械！",
        "点击草坪放置器械！",
        "干得漂亮！",
        "点击红石收集能量！",
        "收集足够的能量来放置器械！",
        "用发射器干掉僵尸！",
        "干得漂亮！",
        "选择熔炉并放置！",
        "熔炉能为你提供额外的红石！",
        "熔炉越多，你放器械的速度就越快！",
        "请至少放下三个熔炉！",
        "用黑曜石来挡住僵尸的进攻！",
        "干得漂亮！",
        "地雷TNT在一段时间的填装后能炸飞敌人！",
        "用地雷TNT炸死铁盔僵尸！",
        "干得漂亮！",
        "最后，镐子能够挖掉你所放下的器械！",
        "试着挖掉所有器械！",
    ];

    private const float START_ENERGY = 150;
    private const int SHORT_PICKUP_TIME = 30;

    private static readonly NamespaceID[] blueprints =
        [VanillaContraptionID.dispenser, VanillaContraptionID.furnace, VanillaContraptionID.obsidian, VanillaContraptionID.mineTNT];

    public override void OnStart(LevelEngine level)
    {
        base.OnStart(level);
        SetTutorialTimer(level, new FrameTimer(SHORT_WAIT));
        SetTutorialRNG(level, level.CreateRNG());
        level.SetEnergy(START_ENERGY);
        level.SetSeedSlotCount(blueprints.Length);
        level.FillSeedPacks(blueprints);
        StartState(level, 0);
    }

    protected override void OnStartState(LevelEngine level, int state)
    {
        switch (state)
        {
            case 0:
                foreach (var id in blueprints[1..])
                    LockBlueprint(level, id);
                level.AddBuff<TutorialPickaxeDisableBuff>();
                level.SetNoEnergy(true);
                level.GetSeedPack(VanillaContraptionID.dispenser)?.SetTwinkling(true);
                PointToBlueprint(level, VanillaContraptionID.dispenser);
                break;
            case 1:
                StopTwinkling(level, VanillaContraptionID.dispenser);
                level.HideHintArrow();
                break;
            case 2:
                level.SetNoEnergy(false);
                break;
            case 3:
                if (level.FindFirstEntity(VanillaPickupID.redstone) is { } redstone)
                    level.SetHintArrowPointToEntity(redstone);
                break;
            case 4:
                level.HideHintArrow();
                break;
            case 5:
                level.SpawnEnemy(VanillaSpawnID.zombie, GetLaneWithoutDispensers(level));
                break;
            case 6 or 8 or 9 or 15:
                StartTimer(level, SHORT_WAIT);
                break;
            case 7:
                Introduce(level, VanillaContraptionID.furnace);
                break;
            case 11:
                Introduce(level, VanillaContraptionID.obsidian);
                SpawnWoundedHelmet(level);
                break;
            case 12:
                StopTwinkling(level, VanillaContraptionID.obsidian);
                StartTimer(level, SHORT_WAIT);
                break;
            case 13:
                Introduce(level, VanillaContraptionID.mineTNT);
                break;
            case 14:
                StopTwinkling(level, VanillaContraptionID.mineTNT);
                level.HideHintArrow();
                level.SpawnEnemy(VanillaSpawnID.ironHelmettedZombie, GetLaneWithoutDispensers(level));
                break;
            case 16:
                level.RemoveBuffs<TutorialPickaxeDisableBuff>();
                level.SetNoEnergy(true);
                level.SetHintArrowPointToPickaxe();
                break;
            case 17:
                level.HideHintArrow();
                break;
        }
    }

    public override void UpdateState(LevelEngine level)
    {
        var state = GetTutorialState(level);
        switch (state)
        {
            case 0:
                AdvanceWhen(level, level.GetHeldSeedEntityID() == VanillaContraptionID.dispenser);
                break;
            case 1:
                AdvanceWhen(level, level.EntityExists(VanillaContraptionID.dispenser));
                break;
            case 2:
                AdvanceWhen(level, level.EntityExists(VanillaPickupID.redstone));
                break;
            case 3:
                AdvanceWhen(level, level.EntityExists(static entity => entity.IsEntityOf(VanillaPickupID.redstone) && entity.IsCollected()));
                break;
            case 4:
                AdvanceWhen(level, level.Energy >= 100);
                break;
            case 5 or 14:
                AdvanceWhen(level, HasNoEnemyLeft(level));
                break;
            case 6 or 8 or 9 or 12 or 15:
                RunTimer(level);
                break;
            case 7:
                StopPointingOncePicked(level, VanillaContraptionID.furnace);
                AdvanceWhen(level, level.EntityExists(VanillaContraptionID.furnace));
                break;
            case 10:
                AdvanceWhen(level, level.GetEntityCount(VanillaContraptionID.furnace) >= 3 && level.Energy >= 50);
                break;
            case 11:
                StopPointingOncePicked(level, VanillaContraptionID.obsidian);
                AdvanceWhen(level, HasNoEnemyLeft(level));
                break;
            case 13:
                AdvanceWhen(level, level.GetHeldSeedEntityID() == VanillaContraptionID.mineTNT);
                break;
            case 16:
                ShortenPickups(level);
                AdvanceWhen(level, level.IsHoldingPickaxe());
                break;
            case 17:
                ShortenPickups(level);
                if (!level.EnumerateEntities(EntityTypes.PLANT).GetEnumerator().MoveNext())
                    End(level);
                break;
        }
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

    private void AdvanceWhen(LevelEngine level, bool reached)
    {
        if (reached)
            StartState(level, GetTutorialState(level) + 1);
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
        if (level.GetHeldSeedEntityID() != id)
            return;
        StopTwinkling(level, id);
        level.HideHintArrow();
    }

    private static void ShortenPickups(LevelEngine level)
    {
        foreach (var pickup in level.EnumerateEntities(EntityTypes.PICKUP))
            pickup.Timeout = Math.Min(pickup.Timeout, SHORT_PICKUP_TIME);
    }

    private static void End(LevelEngine level)
    {
        RemoveEffects(level, VanillaEffectID.fragment);
        BecomeStage(level, VanillaStageID.prologue, StopAllTwinkling, VanillaTalkID.tutorial, 3);

        void StopAllTwinkling()
        {
            foreach (var pack in level.GetAllSeedPacks())
                pack?.SetTwinkling(false);
        }
    }

    protected override int GetState(LevelEngine level) => GetTutorialState(level);
    protected override void SetState(LevelEngine level, int value) => SetTutorialState(level, value);
    protected override FrameTimer? GetTimer(LevelEngine level) => GetTutorialTimer(level);

    public static int GetTutorialState(LevelEngine level) => level.GetProperty(PROP_STATE);
    public static void SetTutorialState(LevelEngine level, int value) => level.SetProperty(PROP_STATE, value);
    public static FrameTimer? GetTutorialTimer(LevelEngine level) => level.GetProperty(PROP_TUTORIAL_TIMER);
    public static void SetTutorialTimer(LevelEngine level, FrameTimer? value) => level.SetProperty(PROP_TUTORIAL_TIMER, value);
    public static RandomGenerator? GetTutorialRNG(LevelEngine level) => level.GetProperty(PROP_TUTORIAL_RNG);
    public static void SetTutorialRNG(LevelEngine level, RandomGenerator? value) => level.SetProperty(PROP_TUTORIAL_RNG, value);
}
