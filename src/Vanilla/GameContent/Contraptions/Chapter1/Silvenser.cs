/*
 * Shoots like the other dispensers and, when evoked, places rings of knives around enemies.
 * OnEvoke picks the targets and stores their centers on the entity, then restarts the evocation
 * timer. EvokedUpdate runs on each AI tick and uses that timer to place the knives step by step,
 * through SpawnKnives and SpawnKnife, until it expires. The centers are taken once, so a ring does
 * not follow an enemy that walks away.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter1;

/// <summary>Throws knives. Evoked, it rings up to ten enemies with them; for a moment they all hang in the air.</summary>
[AutoEntityBehaviourDefinition(VanillaContraptionNames.silvenser)]
public class Silvenser(string nsp, string name) : DispenserFamily(nsp, name)
{
    public const int EVOCATION_MAX_TARGET_COUNT = 10;
    public const int MAX_EVOCATION_KNIFE_COUNT = 45;
    public const int EVOCATION_DURATION = 30;
    public const int EVOCATION_KNIVES_PER_LAYER = 30;
    public const float EVOCATION_RADIUS = 100;
    public const float EVOCATION_DAMAGE_MULTIPLIER = 2;

    public static readonly NamespaceID ID = VanillaContraptionID.silvenser;
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_EVOCATION_TIMER = new("EvocationTimer");
    public static readonly VanillaEntityPropertyMeta<Vector3[]> PROP_EVOCATION_TARGET_POSITIONS = new("EvocationTargetPositions");

    private const float LAYER_DISTANCE = 24;
    private const float KNIFE_SPEED = 10;
    private const int KNIFE_WAIT_TIME = 90;

    public override void Init(Entity entity)
    {
        base.Init(entity);
        InitShootTimer(entity);
        SetEvocationTimer(entity, new FrameTimer(EVOCATION_DURATION));
    }

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        ShootTick(entity);
        EvokedUpdate(entity);
    }

    protected override void OnEvoke(Entity entity)
    {
        base.OnEvoke(entity);
        var targets = entity.Level
            .FindEntities(e => e.IsVulnerableEntity() && !e.IsDead && Detection.CanDetect(e) && e.IsHostile(entity))
            .RandomTake(EVOCATION_MAX_TARGET_COUNT, entity.RNG);
        // With no target it leaves before the evoked flag, the timer and the old positions are
        // touched.
        if (targets.Count == 0)
            return;
        GetEvocationTimer(entity)?.Reset();
        entity.SetEvoked(true);
        SetEvocationTargetPositions(entity, [.. targets.Select(target => target.GetCenter())]);
        entity.PlaySound(VanillaSoundID.spellCard);
    }

    private static void EvokedUpdate(Entity entity)
    {
        // Also the ordinary path for a silvenser that has never been evoked, as it has no
        // positions yet.
        if (GetEvocationTargetPositions(entity) is not { Length: > 0 } positions)
        {
            entity.SetEvoked(false);
            return;
        }
        if (GetEvocationTimer(entity) is not { } timer)
            return;

        timer.Run();
        // Integer division shares the steps among the targets: 10 targets get 4 each, and a single
        // one gets all 45.
        var knives = MAX_EVOCATION_KNIFE_COUNT / positions.Length;
        // Rounds up, so more than 30 knives need a second layer: 4 gives 1 layer and 45 gives 2.
        // More than 45 positions would give 0, and the check below then keeps the division from
        // failing.
        var layers = (knives + EVOCATION_KNIVES_PER_LAYER - 1) / EVOCATION_KNIVES_PER_LAYER;
        if (layers > 0)
        {
            // The interval spreads the steps over the 30 frames. With 10 targets it is 30 / 4 =
            // 7.5 frames; with one it is 30 / 22, since 45 / 2 drops the half. The angle grows by
            // 6 degrees per frame, so frame 15 stands at 90.
            foreach (var frame in timer.IteratePassedFrames(EVOCATION_DURATION / (float)(knives / layers)))
                SpawnKnives(entity, positions, layers, 180f / EVOCATION_DURATION * frame);
        }
        if (timer.Expired)
            entity.SetEvoked(false);
    }

    private static void SpawnKnives(Entity entity, Vector3[] positions, int layers, float angle)
    {
        foreach (var position in positions)
        {
            for (var layer = 0; layer < layers; layer++)
            {
                var distance = EVOCATION_RADIUS + LAYER_DISTANCE * layer;
                SpawnKnife(entity, position, distance, angle);
                // The opposite knife lets half a turn close the whole circle. Each step therefore
                // places two knives per layer and target.
                SpawnKnife(entity, position, distance, angle + 180);
            }
        }
    }

    private static void SpawnKnife(Entity entity, Vector3 target, float distance, float angle)
    {
        if (entity.GetProjectileID() is not { } projectileID)
            return;
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(angle));
        // Angle 0 lies on positive X and 90 on negative Z, so the ring is flat at the height of
        // the target's center.
        var direction = new Vector3(cos, 0, -sin);
        var param = entity.GetSpawnParams();
        param.SetProperty(VanillaEntityProps.DAMAGE, entity.GetDamage() * EVOCATION_DAMAGE_MULTIPLIER);
        if (entity.Spawn(projectileID, target + direction * distance, param) is not { } knife)
            return;
        // Points from the ring back to its center. The wait buff is added to the same knife with a
        // timeout of 90.
        knife.Velocity = direction * -KNIFE_SPEED;
        knife.AddBuff<ProjectileWaitBuff>().SetProperty(ProjectileWaitBuff.PROP_TIMEOUT, KNIFE_WAIT_TIME);
    }

    public static FrameTimer? GetEvocationTimer(Entity entity) => entity.GetBehaviourField(ID, PROP_EVOCATION_TIMER);
    public static void SetEvocationTimer(Entity entity, FrameTimer? timer) => entity.SetBehaviourField(ID, PROP_EVOCATION_TIMER, timer);
    public static Vector3[]? GetEvocationTargetPositions(Entity entity) => entity.GetBehaviourField(ID, PROP_EVOCATION_TARGET_POSITIONS);
    public static void SetEvocationTargetPositions(Entity entity, Vector3[]? value) => entity.SetBehaviourField(ID, PROP_EVOCATION_TARGET_POSITIONS, value);
}
