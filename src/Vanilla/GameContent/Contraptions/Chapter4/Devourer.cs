/*
 * Grinds down the entity a devourer is planted on, then leaves a pickup in its place. Init picks
 * the target and starts the timer; after that each logic update runs either the milling step or
 * the ghost step, chosen by the entity's state. Evocation does not jump straight to the ghost: it
 * speeds the milling up, and the ghost starts once the target is finished or gone. Timer, target
 * and state are kept on the entity, not in this object.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter4;

/// <summary>Grinds what it is planted on back into a blueprint. Evoked, it then haunts the lawn as a ghost.</summary>
[AutoEntityBehaviourDefinition(VanillaContraptionNames.devourer)]
public partial class Devourer(string nsp, string name) : ContraptionBehaviour(nsp, name)
{
    public const int STATE_IDLE = 0;
    public const int STATE_GHOST = 10000;
    public const int DEVOUR_TIME = 135;
    public const float DEVOUR_START_HEIGHT = 48;

    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_DEVOUR_TIMER = new("devourTimer");
    public static readonly VanillaEntityPropertyMeta<int> PROP_TARGET_GRID_INDEX = new("targetGridIndex");

    /// <summary>
    /// Speed of the devour timer once evoked: the full 135 runs out in 135 / 27 = 5 updates.
    /// </summary>
    private const float EVOKED_MILL_SPEED = 27;

    private static readonly DamageEffectList selfDamage = new(VanillaDamageEffects.SELF_DAMAGE);
    private static readonly DamageEffectList millEffects = new(
        VanillaDamageEffects.NO_BROKEN_LOCK, VanillaDamageEffects.REMOVE_ON_DEATH, VanillaDamageEffects.NO_DEATH_EFFECTS);

    public override void Init(Entity entity)
    {
        base.Init(entity);
        // The timer has to be set before PlaceOnTarget runs below, because the height above the
        // target is read from it.
        SetDevourTimer(entity, new FrameTimer(DEVOUR_TIME));
        entity.Level.AddLoopSoundEntity(VanillaSoundID.metalSaw, entity.ID);
        entity.Target = GetMillTarget(entity);
        if (entity.Target.ExistsAndAlive())
            PlaceOnTarget(entity, entity.Target);
        else
            entity.Die(selfDamage, entity);
    }

    protected override void UpdateLogic(Entity entity)
    {
        base.UpdateLogic(entity);
        if (IsBlipperGhost(entity))
            GhostUpdate(entity);
        else
            MillUpdate(entity);
        entity.SetModelProperty("Mill", !IsBlipperGhost(entity));
    }

    /// <summary>
    /// Marks the devourer as evoked and swaps the looping sound. The state stays as it is;
    /// MillUpdate reads the flag and decides when the ghost begins.
    /// </summary>
    protected override void OnEvoke(Entity entity)
    {
        base.OnEvoke(entity);
        entity.SetEvoked(true);
        entity.AddBuff<DevourerInvincibleBuff>();
        entity.PlaySound(VanillaSoundID.blipperStart);
        entity.Level.RemoveLoopSoundEntity(VanillaSoundID.metalSaw, entity.ID);
        entity.Level.AddLoopSoundEntity(VanillaSoundID.blipperGhost, entity.ID);
    }

    /// <summary>
    /// Without evocation the devourer leaves by Remove when the work is done, and by Die when the
    /// target is lost before that. An evoked one skips both exits and goes on to the ghost.
    /// </summary>
    private void MillUpdate(Entity entity)
    {
        var evoked = entity.IsEvoked();
        var target = entity.Target;
        if (target.ExistsAndAlive())
        {
            PlaceOnTarget(entity, target);
            if (!GetDevourTimer(entity).RunToExpiredOrNull(evoked ? EVOKED_MILL_SPEED : 1))
                return;
            FinishDevour(entity, target);
            if (!evoked)
                entity.Remove();
        }
        else if (!evoked)
        {
            entity.Die(selfDamage, entity);
        }

        if (evoked)
            StartBlipperGhost(entity);
    }

    /// <summary>
    /// The height is 48 times the timer's timeout fraction, so a fraction of 0.5 puts the devourer
    /// 24 above its target. Without a timer it sits level with it.
    /// </summary>
    private static void PlaceOnTarget(Entity entity, Entity target)
    {
        var height = DEVOUR_START_HEIGHT * (GetDevourTimer(entity)?.GetTimeoutPercentage() ?? 0);
        entity.Position = target.Position + new Vector3(0, height, -0.01f);
    }

    private static void FinishDevour(Entity entity, Entity target)
    {
        if (target.IsEntityOf(VanillaObstacleID.monsterSpawner))
        {
            target.Remove();
            entity.Produce(VanillaPickupID.emerald);
            return;
        }

        target.Die(millEffects, entity);
        var param = entity.GetSpawnParams();
        param.SetProperty(VanillaPickupProps.CONTENT_ID, LogicBlueprintID.FromEntity(target.GetDefinitionID()));
        entity.Produce(VanillaPickupID.blueprintPickup, param);
    }

    /// <summary>
    /// A living monster spawner anywhere on the grid wins over the layers; otherwise the first
    /// millable entity in the order of devourerLayers is taken. The devourer may fill one of those
    /// layers itself, hence the check against entity. Null means there is nothing to grind, and
    /// Init then lets the devourer die.
    /// </summary>
    public static Entity? GetMillTarget(Entity entity)
    {
        if (entity.GetGrid() is not { } grid)
            return null;
        if (Array.Find(grid.GetEntities(), static other => other.IsEntityOf(VanillaObstacleID.monsterSpawner) && other.ExistsAndAlive()) is { } spawner)
            return spawner;
        foreach (var layer in VanillaGridLayers.devourerLayers)
        {
            if (grid.GetLayerEntity(layer) is { } other && other != entity && CanMill(other))
                return other;
        }

        return null;
    }

    public static bool CanMill(Entity entity) =>
        entity.ExistsAndAlive()
        && (entity.Type == EntityTypes.PLANT || entity.IsEntityOf(VanillaObstacleID.monsterSpawner))
        && !entity.IsNoDevourer();

    public static bool IsBlipperGhost(Entity entity) => entity.State == STATE_GHOST;
    public static FrameTimer? GetDevourTimer(Entity entity) => entity.GetBehaviourField(PROP_DEVOUR_TIMER);
    public static void SetDevourTimer(Entity entity, FrameTimer? value) => entity.SetBehaviourField(PROP_DEVOUR_TIMER, value);
    public static int GetTargetGridIndex(Entity entity) => entity.GetBehaviourField(PROP_TARGET_GRID_INDEX);
    public static void SetTargetGridIndex(Entity entity, int value) => entity.SetBehaviourField(PROP_TARGET_GRID_INDEX, value);
}
