/*
 * Strikes a chosen cell with a beam at a steady interval and keeps a marker effect on that cell.
 * Init stores the timer, and UpdateAI passes it to the shooting loop, which calls OnShootTick to
 * spawn the beam. UpdateLogic separately keeps the night look and the marker up to date. The
 * target column and lane are the state that both sides share: beam and marker find their cell
 * through GetStrikeGrid, so setting those two fields moves both.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter6;

/// <summary>Every three seconds a beam comes down on the cell that the player chose.</summary>
[AutoEntityBehaviourDefinition(VanillaContraptionNames.skywardBeacon)]
public class SkywardBeacon(string nsp, string name) : AIEntityBehaviour(nsp, name)
{
    public const float ATTACK_INTERVAL_SECONDS = 3;

    public static readonly NamespaceID ID = VanillaContraptionID.skywardBeacon;
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_SHOOT_TIMER = new("shoot_timer");
    /// <summary>
    /// Holds the marker's ID, not the marker itself; UpdateMarker looks it up in the level each
    /// time, as the marker may be gone by then.
    /// </summary>
    public static readonly VanillaEntityPropertyMeta<EntityID> PROP_TARGET_ENTITY = new("target_entity");
    /// <summary>
    /// The default of -1, here and for the lane, means that no cell was chosen. GetStrikeGrid may
    /// then give null, which its callers handle.
    /// </summary>
    public static readonly VanillaEntityPropertyMeta<int> PROP_TARGET_COLUMN = new("target_column", -1);
    public static readonly VanillaEntityPropertyMeta<int> PROP_TARGET_LANE = new("target_lane", -1);

    private readonly ShootingLoop loop = new(new SkywardBeaconDetector(), OnShootTick, static _ => Ticks.FromSeconds(ATTACK_INTERVAL_SECONDS));

    public override void Init(Entity entity)
    {
        base.Init(entity);
        // The first wait uses the same constant as the loop's interval, so a change to it affects
        // both.
        SetShootTimer(entity, new FrameTimer(Ticks.FromSeconds(ATTACK_INTERVAL_SECONDS)));
        UpdateModel(entity);
    }

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        loop.Tick(entity, GetShootTimer(entity));
    }

    protected override void UpdateLogic(Entity entity)
    {
        base.UpdateLogic(entity);
        UpdateModel(entity);
        UpdateMarker(entity);
    }

    public static void UpdateModel(Entity entity)
    {
        var night = !entity.Level.IsDay();
        entity.SetModelProperty("Night", night);
        // Acts only when buff and time of day disagree. At night without the buff it is added, at
        // night with it nothing happens; without this check AddBuff would run on every update.
        if (night == entity.HasBuff(VanillaBuffID.Contraption.skywardBeaconNight))
            return;
        if (night)
            entity.AddBuff(VanillaBuffID.Contraption.skywardBeaconNight);
        else
            entity.RemoveBuffs(VanillaBuffID.Contraption.skywardBeaconNight);
    }

    public static void OnShootTick(Entity entity)
    {
        var param = entity.GetSpawnParams();
        // The beam takes the damage that the beacon has at this shot.
        param.SetProperty(VanillaEntityProps.DAMAGE, entity.GetDamage());
        entity.Spawn(VanillaEffectID.skywardBeam, GetStrikePosition(entity), param);
        entity.TriggerAnimation("Shoot");
    }

    public static LawnGrid? GetStrikeGrid(Entity entity) => entity.Level.GetGrid(GetTargetColumn(entity), GetTargetLane(entity));

    /// <summary>
    /// Without a target cell the beam falls at the beacon's own place, lowered to the ground.
    /// </summary>
    public static Vector3 GetStrikePosition(Entity entity) =>
        GetStrikeGrid(entity)?.GetEntityPosition() ?? entity.Position with { Y = entity.GetGroundY() };

    /// <summary>
    /// Brings the marker in line with the target fields, whoever set them. It may run on every
    /// update, since an existing marker is moved and not spawned again.
    /// </summary>
    private static void UpdateMarker(Entity entity)
    {
        var marker = GetTargetEntity(entity)?.GetEntity(entity.Level);
        if (GetStrikeGrid(entity) is not { } grid)
        {
            if (marker.ExistsAndAlive())
                marker.Remove();
            // Clears the ID even if the marker had already died, so that the field does not keep
            // pointing at a removed entity.
            if (GetTargetEntity(entity) is not null)
                SetTargetEntity(entity, null);
            return;
        }

        var position = grid.GetEntityPosition();
        if (marker.ExistsAndAlive())
        {
            marker.Position = position;
            return;
        }
        // Reached when there was no marker yet or the old one is dead. If the spawn gives null the
        // field stays as it is, and the next update tries again.
        if (entity.SpawnWithParams(VanillaEffectID.skywardBeaconTarget, position) is not { } spawned)
            return;
        spawned.SetParent(entity);
        SetTargetEntity(entity, new EntityID(spawned));
    }

    public static int GetTargetColumn(Entity entity) => entity.GetBehaviourField(ID, PROP_TARGET_COLUMN);
    public static void SetTargetColumn(Entity entity, int value) => entity.SetBehaviourField(ID, PROP_TARGET_COLUMN, value);
    public static int GetTargetLane(Entity entity) => entity.GetBehaviourField(ID, PROP_TARGET_LANE);
    public static void SetTargetLane(Entity entity, int value) => entity.SetBehaviourField(ID, PROP_TARGET_LANE, value);
    public static EntityID? GetTargetEntity(Entity entity) => entity.GetBehaviourField(ID, PROP_TARGET_ENTITY);
    public static void SetTargetEntity(Entity entity, EntityID? value) => entity.SetBehaviourField(ID, PROP_TARGET_ENTITY, value);
    public static FrameTimer? GetShootTimer(Entity entity) => entity.GetBehaviourField(ID, PROP_SHOOT_TIMER);
    public static void SetShootTimer(Entity entity, FrameTimer? timer) => entity.SetBehaviourField(ID, PROP_SHOOT_TIMER, timer);
}
