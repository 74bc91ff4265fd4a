/*
 * Shoots in five fixed directions whenever its loop finds a target, and starts a meteor rain when
 * evoked. ShootingLoop holds the detector and calls back into OnShootTick and GetTimerTime, while
 * the timers are kept on the entity. During an evocation UpdateAI only runs the evocation timer,
 * so no beams are fired until it ends. UpdateLogic keeps the animation and the looping sound in
 * line with that state.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter5;

/// <summary>Five beams at once. Evoked, it calls meteors, and turns those that already fall.</summary>
[AutoEntityBehaviourDefinition(VanillaContraptionNames.beacon)]
public class Beacon : ContraptionBehaviour
{
    public const int ATTACK_INTERVAL_MIN = 40;
    public const int ATTACK_INTERVAL_MAX = 45;
    public const float EVOCATION_DAMAGE_MULTIPLIER = 45;
    public const int EVOCATION_METEOR_COUNT = 10;

    /// <summary>For one that looks to the right.</summary>
    public static readonly Vector3[] shootDirections =
    [
        new(-1, 0, 0),
        new(0, 0, 1),
        new(0, 0, -1),
        new(0.8660253f, 0, 0.5000002f),
        new(0.8660253f, 0, -0.5000002f),
    ];

    public static readonly NamespaceID ID = VanillaContraptionID.beacon;
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_SHOOT_TIMER = new("shoot_timer");
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_EVOCATION_TIMER = new("evocation_timer");

    private const int EVOCATION_TIME = 60;

    private readonly ShootingLoop loop;

    public Beacon(string nsp, string name) : base(nsp, name) => loop = new ShootingLoop(new BeaconDetector(), OnShootTick, GetTimerTime);

    public override void Init(Entity entity)
    {
        base.Init(entity);
        SetShootTimer(entity, new FrameTimer(GetTimerTime(entity)));
        SetEvocationTimer(entity, new FrameTimer(EVOCATION_TIME));
    }

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        if (entity.IsEvoked())
        {
            if (GetEvocationTimer(entity).RunToExpiredOrNull())
                entity.SetEvoked(false);
            return;
        }
        loop.Tick(entity, GetShootTimer(entity));
    }

    protected override void UpdateLogic(Entity entity)
    {
        base.UpdateLogic(entity);
        // A beacon whose AI is frozen stays evoked, but beam and sound pause until it thaws. The
        // comparison below touches the sound only when it differs from the wanted state, so it is
        // not added anew on each update.
        var shining = entity.IsEvoked() && !entity.IsAIFrozen();
        entity.SetAnimationBool("BeamOn", shining);
        var level = entity.Level;
        if (shining == level.HasLoopSoundEntity(VanillaSoundID.tractorBeam, entity.ID))
            return;
        if (shining)
            level.AddLoopSoundEntity(VanillaSoundID.tractorBeam, entity.ID);
        else
            level.RemoveLoopSoundEntity(VanillaSoundID.tractorBeam, entity.ID);
    }

    protected override void OnEvoke(Entity entity)
    {
        base.OnEvoke(entity);
        entity.SetEvoked(true);
        GetEvocationTimer(entity)?.Reset();
        var damage = entity.GetDamage() * EVOCATION_DAMAGE_MULTIPLIER;
        // Hostile rains already under way are turned to this beacon's side and given its damage; a
        // base damage of 20 makes 900. The beacon's own rain is started after the loop, so the
        // list of buffs does not grow while it is being walked.
        foreach (var rain in entity.Level.GetBuffs<BeaconMeteorBuff>())
        {
            if (entity.IsHostile(BeaconMeteorBuff.GetFaction(rain)))
                BeaconMeteorBuff.TurnTo(rain, entity.GetFaction(), damage);
        }
        BeaconMeteorBuff.Start(entity.Level, entity.GetFaction(), damage, EVOCATION_METEOR_COUNT, entity.RNG.Next());
    }

    public void OnShootTick(Entity entity)
    {
        var speed = entity.GetShotVelocity().Magnitude;
        foreach (var direction in shootDirections)
        {
            var param = entity.GetShootParams();
            // Only X follows the facing. For a beacon that looks left, with a facing of -1, the
            // back shot (-1, 0, 0) becomes (1, 0, 0), while the side shots stay as they are.
            param.velocity = (direction with { X = direction.X * entity.GetFacingX() }) * speed;
            entity.ShootProjectile(param);
        }
        entity.TriggerAnimation("Shoot");
    }

    protected virtual int GetTimerTime(Entity entity) =>
        ShootingLoop.GetInterval(entity, ATTACK_INTERVAL_MIN, ATTACK_INTERVAL_MAX);

    public static FrameTimer? GetShootTimer(Entity entity) => entity.GetBehaviourField(ID, PROP_SHOOT_TIMER);
    public static void SetShootTimer(Entity entity, FrameTimer? timer) => entity.SetBehaviourField(ID, PROP_SHOOT_TIMER, timer);
    public static FrameTimer? GetEvocationTimer(Entity entity) => entity.GetBehaviourField(ID, PROP_EVOCATION_TIMER);
    public static void SetEvocationTimer(Entity entity, FrameTimer? timer) => entity.SetBehaviourField(ID, PROP_EVOCATION_TIMER, timer);
}
