namespace Lumo.Vanilla.GameContent.Bosses;

/// <summary>Glides about, opens portals, and lets the player choose how to suffer.</summary>
[AutoEntityBehaviourDefinition(VanillaBossNames.slenderman)]
public partial class SlenderMan(string nsp, string name) : BossBehaviour(nsp, name)
{
    public const int MAX_MOVE_TIMEOUT = 30;

    public static readonly NamespaceID ID = VanillaBossID.slenderman;

    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_MOVE_TIMER = new("MoveTimer");
    public static readonly VanillaEntityPropertyMeta<int> PROP_MOVE_TIMEOUT = new("MoveTimeout");
    public static readonly VanillaEntityPropertyMeta<Vector3> PROP_MOVE_DISPLACEMENT = new("MoveDisplacement");
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_PORTAL_TIMER = new("PortalTimer");
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_MIND_SWAP_TIMER = new("MindSwapTimer");
    public static readonly VanillaEntityPropertyMeta<RandomGenerator> PROP_MOVE_RNG = new("MoveRNG");
    public static readonly VanillaEntityPropertyMeta<RandomGenerator> PROP_PORTAL_RNG = new("PortalRNG");
    public static readonly VanillaEntityPropertyMeta<RandomGenerator> PROP_MIND_SWAP_RNG = new("MindSwapRNG");

    private const int MOVE_INTERVAL = 250;
    private const int PORTAL_INTERVAL = 300;
    private const int MIND_SWAP_INTERVAL = 200;
    private const int PORTALS = 3;
    private const int PORTAL_COLUMNS = 2;
    private const int FADE_TIME = 180;
    private const float FLY_HEIGHT = 80;

    private static readonly NamespaceID[] portalPool = [VanillaEnemyID.zombie, VanillaEnemyID.leatherCappedZombie, VanillaEnemyID.ironHelmettedZombie];
    private static readonly int[] portalPoolWeights = [10, 5, 2];

    private static readonly NamespaceID[] mindSwapPool =
    [
        .. new[]
        {
            VanillaContraptionID.lilyPad, VanillaContraptionID.drivenser, VanillaContraptionID.gravityPad, VanillaContraptionID.vortexHopper,
            VanillaContraptionID.pistenser, VanillaContraptionID.totenser, VanillaContraptionID.dreamCrystal, VanillaContraptionID.dreamSilk,
        }.Select(LogicBlueprintID.FromEntity),
    ];
    private static readonly NamespaceID[] hardMindSwapPool = [.. mindSwapPool, LogicBlueprintID.FromEntity(VanillaEnemyID.zombie)];

    public override void Init(Entity boss)
    {
        base.Init(boss);
        boss.SetBehaviourField(ID, PROP_MOVE_TIMER, new FrameTimer(MOVE_INTERVAL));
        boss.SetBehaviourField(ID, PROP_PORTAL_TIMER, new FrameTimer(PORTAL_INTERVAL));
        boss.SetBehaviourField(ID, PROP_MIND_SWAP_TIMER, new FrameTimer(MIND_SWAP_INTERVAL));
        boss.SetBehaviourField(ID, PROP_MOVE_RNG, NewRNG(boss));
        boss.SetBehaviourField(ID, PROP_PORTAL_RNG, NewRNG(boss));
        boss.SetBehaviourField(ID, PROP_MIND_SWAP_RNG, NewRNG(boss));
        boss.SetBehaviourField(ID, PROP_FATE_OPTION_RNG, NewRNG(boss));
        boss.SetBehaviourField(ID, PROP_EVENT_RNG, NewRNG(boss));
        var fly = FlyBuff.AddToEntity(boss, FLY_HEIGHT);
        fly.SetProperty(FlyBuff.PROP_FLY_SPEED, 0.2f);
        fly.SetProperty(FlyBuff.PROP_FLY_SPEED_FACTOR, 0.5f);
    }

    protected override void UpdateAI(Entity boss)
    {
        base.UpdateAI(boss);
        if (boss.IsDead)
            return;
        MoveUpdate(boss);
        PortalUpdate(boss);
        MindSwapUpdate(boss);
    }

    protected override void UpdateLogic(Entity boss)
    {
        base.UpdateLogic(boss);
        if (boss.IsDead)
        {
            boss.Timeout--;
            if (boss.Timeout <= 0)
                boss.Remove();
        }
        else if (GetReadyFateTimes(boss) > 0)
            ChooseFate(boss);

        boss.SetAnimationBool("IsDead", boss.IsDead);
    }

    public override void PostDeath(Entity boss, DeathInfo deathInfo)
    {
        base.PostDeath(boss, deathInfo);
        boss.PlaySound(VanillaSoundID.slendermanDeath);
        boss.Spawn(VanillaEffectID.darkMatterParticles, boss.GetCenter())?.SetParent(boss);
        boss.SetAnimationBool("IsDead", true);
        boss.Timeout = FADE_TIME;
    }

    /// <summary>A portal that brings this enemy.</summary>
    public static Entity? SpawnPortal(Entity boss, Vector3 position, NamespaceID enemyID)
    {
        var portal = boss.SpawnWithParams(VanillaEffectID.nightmarePortal, position);
        if (portal is not null)
            NightmarePortal.SetEnemyID(portal, enemyID);
        return portal;
    }

    private static bool RunInterval(Entity boss, VanillaEntityPropertyMeta<FrameTimer> property)
    {
        if (boss.GetBehaviourField(ID, property) is not { } timer || !timer.RunToExpired())
            return false;
        timer.Reset();
        return true;
    }

    private static void MoveUpdate(Entity boss)
    {
        if (RunInterval(boss, PROP_MOVE_TIMER))
            StartMove(boss);
        var left = boss.GetBehaviourField(ID, PROP_MOVE_TIMEOUT);
        if (left < 1)
            return;
        var done = Transitions.EaseInAndOut(1 - left / (float)MAX_MOVE_TIMEOUT);
        var next = Transitions.EaseInAndOut(1 - (left - 1) / (float)MAX_MOVE_TIMEOUT);
        boss.Position += boss.GetBehaviourField(ID, PROP_MOVE_DISPLACEMENT) * (next - done);
        boss.SetBehaviourField(ID, PROP_MOVE_TIMEOUT, left - 1);
        if (left == 1)
            boss.SetBehaviourField(ID, PROP_MOVE_DISPLACEMENT, Vector3.Zero);
    }

    private static void StartMove(Entity boss)
    {
        var level = boss.Level;
        var (lane, column) = (0, 0);
        if (boss.GetBehaviourField(ID, PROP_MOVE_RNG) is { } rng && level.GetMaxLaneCount() * level.GetMaxColumnCount() > 1)
        {
            do
            {
                lane = rng.Next(level.GetMaxLaneCount());
                column = rng.Next(level.GetMaxColumnCount());
            }
            while (lane == boss.GetLane() && column == boss.GetColumn());
        }

        boss.SetBehaviourField(ID, PROP_MOVE_TIMEOUT, MAX_MOVE_TIMEOUT);
        boss.SetBehaviourField(ID, PROP_MOVE_DISPLACEMENT, (level.GetEntityGridPosition(column, lane) - boss.Position) with { Y = 0 });
    }

    private static void PortalUpdate(Entity boss)
    {
        if (RunInterval(boss, PROP_PORTAL_TIMER))
            CreatePortals(boss);
    }

    private static void CreatePortals(Entity boss)
    {
        if (boss.GetBehaviourField(ID, PROP_PORTAL_RNG) is not { } rng)
            return;
        var level = boss.Level;
        var cells = new List<Vector3>();
        for (var column = level.GetMaxColumnCount() - PORTAL_COLUMNS; column < level.GetMaxColumnCount(); column++)
        {
            for (var lane = 0; lane < level.GetMaxLaneCount(); lane++)
                cells.Add(level.GetEntityGridPosition(column, lane));
        }

        for (var i = 0; i < PORTALS && cells.Count > 0; i++)
        {
            var enemy = GetRandomPortalEnemyID(rng);
            var index = rng.Next(cells.Count);
            SpawnPortal(boss, cells[index], enemy);
            cells.RemoveAt(index);
        }

        boss.PlaySound(VanillaSoundID.nightmarePortal);
    }

    private static NamespaceID GetRandomPortalEnemyID(RandomGenerator rng) => portalPool[rng.WeightedRandom(portalPoolWeights)];

    private static void MindSwapUpdate(Entity boss)
    {
        var level = boss.Level;
        if (!RunInterval(boss, PROP_MIND_SWAP_TIMER) || !level.IsConveyorMode())
            return;
        var pool = level.SlendermanMindSwapZombies() ? hardMindSwapPool : mindSwapPool;
        var rng = boss.GetBehaviourField(ID, PROP_MIND_SWAP_RNG);
        foreach (var pack in level.GetAllConveyorSeedPacks())
        {
            if (pack.GetSeedType() != SeedTypes.ENTITY || level.Content.GetEntityDefinition(pack.GetSeedEntityID())?.Type != EntityTypes.PLANT)
                continue;
            pack.AddBuff<SlenderManMindSwapBuff>().SetProperty(SlenderManMindSwapBuff.PROP_TARGET_ID, rng is null ? pool[0] : pool.Random(rng));
        }
    }
}
