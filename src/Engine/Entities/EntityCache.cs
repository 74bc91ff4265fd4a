namespace Lumo.Engine.Entities;

/// <summary>A copy of the properties that the engine reads in every tick, kept equal to them.</summary>
public class EntityCache
{
    public int Faction { get; set; }
    public bool FlipX { get; set; }
    public float Gravity { get; set; }
    public float Friction { get; set; }
    public float GroundLimitOffset { get; set; }
    public Vector3 GridPivotOffset { get; set; }
    public Vector3 VelocityDampen { get; set; }
    public Vector3 Size { get; set; }
    public Vector3 Scale { get; set; }
    public Vector3 BoundsPivot { get; set; }
    public Vector3 BoundsOffset { get; set; }
    public int CollisionDetection { get; set; }
    public int CollisionInterval { get; set; }

    /// <summary>The scale, mirrored when the entity is flipped.</summary>
    public Vector3 GetFinalScale() => FlipX ? Scale with { X = -Scale.X } : Scale;

    public void UpdateAll(Entity entity)
    {
        Faction = entity.GetProperty(EngineEntityProps.FACTION);
        Gravity = entity.GetGravity();
        Friction = entity.GetFriction();
        GroundLimitOffset = entity.GetGroundLimitOffset();
        GridPivotOffset = entity.GetGridPivotOffset();
        VelocityDampen = entity.GetVelocityDampen();
        Size = entity.GetSize();
        Scale = entity.GetScale();
        FlipX = entity.IsFlipX();
        BoundsPivot = entity.GetBoundsPivot();
        BoundsOffset = entity.GetBoundsOffset();
        CollisionDetection = entity.GetCollisionDetection();
        CollisionInterval = entity.GetCollisionInterval();
        entity.UpdateCollision();
    }

    /// <summary>Takes over a changed property, if it is one of these, and tells the collision system when it matters there.</summary>
    public void UpdateProperty(Entity entity, IPropertyKey key, object? before, object? after)
    {
        var number = key.Key;
        if (number == EngineEntityProps.FACTION.Key)
            Faction = GenericHelper.ToGeneric<int>(after);
        else if (number == EngineEntityProps.GRAVITY.Key)
            Gravity = GenericHelper.ToGeneric<float>(after);
        else if (number == EngineEntityProps.FRICTION.Key)
            Friction = GenericHelper.ToGeneric<float>(after);
        else if (number == EngineEntityProps.GROUND_LIMIT_OFFSET.Key)
            GroundLimitOffset = GenericHelper.ToGeneric<float>(after);
        else if (number == EngineEntityProps.GRID_PIVOT_OFFSET.Key)
            GridPivotOffset = GenericHelper.ToGeneric<Vector3>(after);
        else if (number == EngineEntityProps.VELOCITY_DAMPEN.Key)
            VelocityDampen = GenericHelper.ToGeneric<Vector3>(after);
        else if (UpdateBox(number, after))
            entity.UpdateCollisionSize();
        else if (number == EngineEntityProps.COLLISION_DETECTION.Key)
        {
            CollisionDetection = GenericHelper.ToGeneric<int>(after);
            entity.UpdateCollisionDetection();
        }
        else if (number == EngineEntityProps.COLLISION_INTERVAL.Key)
            CollisionInterval = GenericHelper.ToGeneric<int>(after);
    }

    private bool UpdateBox(int number, object? after)
    {
        if (number == EngineEntityProps.SIZE.Key)
            Size = GenericHelper.ToGeneric<Vector3>(after);
        else if (number == EngineEntityProps.SCALE.Key)
            Scale = GenericHelper.ToGeneric<Vector3>(after);
        else if (number == EngineEntityProps.FLIP_X.Key)
            FlipX = GenericHelper.ToGeneric<bool>(after);
        else if (number == EngineEntityProps.BOUNDS_PIVOT.Key)
            BoundsPivot = GenericHelper.ToGeneric<Vector3>(after);
        else if (number == EngineEntityProps.BOUNDS_OFFSET.Key)
            BoundsOffset = GenericHelper.ToGeneric<Vector3>(after);
        else
            return false;
        return true;
    }
}
