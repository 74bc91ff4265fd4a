namespace Lumo.Vanilla.Entities;

public static partial class VanillaEntityExt
{
    /// <summary>Whether the entity ends the game when it reaches the house.</summary>
    public static bool CanEntityEnterHouse(this Entity entity) =>
        entity.Type == EntityTypes.ENEMY && !entity.IsDead && !entity.IsHarmless() && entity.IsHostile(entity.Level.Option.LeftFaction);

    public static EntitySeed? GetEntitySeedDefinition(this Entity entity) => Global.Game.GetSeedDefinition(entity.GetDefinitionID()) as EntitySeed;
    public static bool IsBlueprintPickup(this Entity? entity) => entity?.IsEntityOf(VanillaPickupID.blueprintPickup) == true;
    public static float GetRealGroundLimitY(this Entity entity) => entity.GetGroundLimitOffset() + entity.GetGroundY();

    /// <summary>Whom the player means who points at a contraption that protects others in its cell.</summary>
    public static Entity FindPointerTargetEntity(this Entity entity, float heightInGrid, Vector2 screenPosition, Func<Entity, bool> predicate)
    {
        var protectedEntities = entity.GetProtectingTargets();
        if (protectedEntities.Length == 0 || (predicate(entity) && heightInGrid < 0.5f))
            return entity;

        var level = entity.Level;
        var position = level.ScreenToLawnPositionByRelativeY(screenPosition, 0);
        var (column, lane) = (level.GetColumn(position.X), level.GetLane(position.Z));
        return Array.Find(protectedEntities, e => e.GetColumn() == column && e.GetLane() == lane && predicate(e)) ?? entity;
    }

    /// <summary>For what an entity brings into the world: it is on the same side.</summary>
    public static SpawnParams GetSpawnParams(this Entity entity)
    {
        var param = new SpawnParams();
        param.SetProperty(EngineEntityProps.FACTION, entity.GetFaction());
        return param;
    }

    public static Entity? SpawnWithParams(this Entity entity, NamespaceID id, Vector3 position) =>
        entity.Spawn(id, position, entity.GetSpawnParams());
}
