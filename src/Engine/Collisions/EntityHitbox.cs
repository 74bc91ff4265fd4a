namespace Lumo.Engine.Collisions;

/// <summary>The entity's own box, from its size, pivot and offset properties.</summary>
public sealed class EntityHitbox(Entity entity) : Hitbox(entity)
{
    public override Vector3 GetSize() => Entity.Cache.Size;
    public override Vector3 GetPivot() => Entity.Cache.BoundsPivot;
    public override Vector3 GetOffset() => Entity.Cache.BoundsOffset;
}
