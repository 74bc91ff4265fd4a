/*
 * Holds the ID of a monster and spawns it on or next to its own grid when Trigger is called. A
 * huge wave doesn't spawn anything directly: it puts DelayedSpawnerTriggerBuff on the level, which
 * the spawners share. Meanwhile Update drives the spin, which speeds up as the next flag comes
 * near and is fastest while that buff is there.
 */
namespace Lumo.Vanilla.GameContent.Obstacles;

/// <summary>Lets out a monster at each huge wave.</summary>
[AutoEntityBehaviourDefinition(VanillaObstacleNames.monsterSpawner)]
public class MonsterSpawner : ObstacleBehaviour
{
    public static readonly VanillaEntityPropertyMeta<NamespaceID> PROP_ENTITY_TO_SPAWN = new("EntityToSpawn");

    private const float MIN_SPIN_SPEED = 1;
    private const float MAX_SPIN_SPEED = 5;

    // Its own place first, then around it.
    private static readonly Vector2Int[] offsets =
        [new(0, 0), new(0, 1), new(0, -1), new(1, 0), new(-1, 0), new(1, 1), new(1, -1), new(-1, -1), new(-1, 1)];

    public MonsterSpawner(string nsp, string name) : base(nsp, name) =>
        AddTrigger(LevelCallbacks.POST_HUGE_WAVE_EVENT, PostHugeWaveEventCallback);

    public override void Init(Entity entity)
    {
        base.Init(entity);
        entity.GetCollider(EntityCollisionHelper.NAME_MAIN)?.SetEnabled(false);
        // Only a default; a caller can choose another monster after Init through SetEntityToSpawn,
        // which keeps the model in step.
        SetEntityToSpawn(entity, VanillaEnemyID.zombie);
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        entity.SetAnimationFloat("SpinSpeed", GetSpinSpeed(entity.Level));
    }

    public override void PostDeath(Entity entity, DeathInfo deathInfo)
    {
        base.PostDeath(entity, deathInfo);
        // The base either removes the entity or only plays its death sound; this covers the second
        // case, so no dead spawner stays behind.
        if (!entity.Removed)
            entity.Remove();
    }

    public static void Trigger(Entity entity)
    {
        if (TrySpawn(entity) is { } spawned)
            entity.Spawn(VanillaEffectID.emberParticles, spawned.GetCenter());
    }

    // All of them fire together, and once.
    private static void PostHugeWaveEventCallback(LevelCallbackParams param, CallbackResult result)
    {
        // The callback runs for each spawner definition registered, and the check keeps the level
        // from getting a second buff while one is active.
        if (!param.level.HasBuff<DelayedSpawnerTriggerBuff>())
            param.level.AddBuff<DelayedSpawnerTriggerBuff>();
    }

    /// <summary>
    /// Takes the first grid in the order of offsets that exists and accepts the monster. Returns
    /// null if no ID is set or all nine places fail, and Trigger then shows no particles.
    /// </summary>
    private static Entity? TrySpawn(Entity entity)
    {
        if (GetEntityToSpawn(entity) is not { } id)
            return null;
        var place = entity.GetGridPosition();
        foreach (var offset in offsets)
        {
            if (entity.Level.GetGrid(place + offset) is { } grid && grid.CanSpawnEntity(id))
                return entity.SpawnWithParams(id, grid.GetEntityPosition());
        }

        return null;
    }

    private static float GetSpinSpeed(LevelEngine level)
    {
        if (level.HasBuff<DelayedSpawnerTriggerBuff>())
            return MAX_SPIN_SPEED;
        // Without waves per flag the progress is 0, which avoids a division by zero. With 10 waves
        // per flag, wave 5 gives 0.5 and a speed of 3; wave 10 gives 1.0, whose fraction is 0, so
        // the speed falls back to 1.
        var flags = level.GetWavesPerFlag() > 0 ? level.CurrentWave / (float)level.GetWavesPerFlag() : 0;
        return MIN_SPIN_SPEED + (MAX_SPIN_SPEED - MIN_SPIN_SPEED) * (flags - MathF.Floor(flags));
    }

    public static NamespaceID? GetEntityToSpawn(Entity entity) => entity.GetBehaviourField(PROP_ENTITY_TO_SPAWN);

    public static void SetEntityToSpawn(Entity entity, NamespaceID? value)
    {
        entity.SetBehaviourField(PROP_ENTITY_TO_SPAWN, value);
        entity.SetModelProperty("EntityToSpawn", value);
    }
}
