namespace Lumo.Logic.Entities;

/// <summary>What the framework knows of shots.</summary>
[PropertyRegistryRegion("entity")]
public static class LogicProjectileProps
{
    /// <summary>The only target that the shot may hit.</summary>
    public static readonly PropertyMeta<EntityID> LOCKED_TARGET_ID = new("locked_target_id");

    public static EntityID? GetLockedTargetID(this Entity entity) => entity.GetProperty(LOCKED_TARGET_ID);
    public static void SetLockedTarget(this Entity entity, EntityID? value) => entity.SetProperty(LOCKED_TARGET_ID, value);
}
