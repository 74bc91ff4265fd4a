/*
 * Holds plain copies of property values so that per-tick code such as physics need not go through
 * the property block. The entity fills it whole with UpdateAll when it is created or has been
 * loaded, and afterwards passes each changed property to UpdateProperty. The struct lives in a
 * field of the entity and is changed in place, so Cache shows new values at once. A property added
 * here needs a line in both methods, or its copy goes stale.
 */
namespace Lumo.Engine.Entities;

/// <summary>A copy of the properties that the engine reads in every tick, kept equal to them.</summary>
public struct EntityCache
{
    public int Faction { get; set; }
    /// <summary>
    /// Kept apart from Scale and combined with it on demand: a scale of (2, 1, 1) becomes (-2, 1,
    /// 1) when flipped, while an X of -1 turns back to 1.
    /// </summary>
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
    public float MaxHealth { get; set; }

    /// <summary>The scale, mirrored when the entity is flipped.</summary>
    public readonly Vector3 GetFinalScale() => FlipX ? Scale with { X = -Scale.X } : Scale;

    /// <summary>
    /// Reads through the entity's getters, so modifiers and properties must be up to date before
    /// the call.
    /// </summary>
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
        MaxHealth = entity.GetMaxHealth();
        // Comes last because GetCenter and GetScaledSize work from the values cached above. Any
        // earlier, a box asked for during the call would be built from old ones.
        entity.UpdateCollision();
    }

    /// <summary>Takes over a changed property, if it is one of these, and tells the collision system when it matters there.</summary>
    public void UpdateProperty(Entity entity, IPropertyKey key)
    {
        // Keys are compared by number. One that matches no branch leaves the cache as it is, which
        // is the normal case for properties that are not copied here.
        var number = key.Key;
        if (number == EngineEntityProps.FACTION.Key)
        {
            // Stored before the collision system is told, so that it can already read the new
            // faction from the cache.
            Faction = entity.GetProperty(EngineEntityProps.FACTION);
            entity.UpdateCollisionDetection();
        }
        else if (number == EngineEntityProps.GRAVITY.Key)
            Gravity = entity.GetGravity();
        else if (number == EngineEntityProps.FRICTION.Key)
            Friction = entity.GetFriction();
        else if (number == EngineEntityProps.GROUND_LIMIT_OFFSET.Key)
            GroundLimitOffset = entity.GetGroundLimitOffset();
        else if (number == EngineEntityProps.GRID_PIVOT_OFFSET.Key)
            GridPivotOffset = entity.GetGridPivotOffset();
        else if (number == EngineEntityProps.VELOCITY_DAMPEN.Key)
            VelocityDampen = entity.GetVelocityDampen();
        else if (UpdateBox(entity, number))
            entity.UpdateCollisionSize();
        else if (number == EngineEntityProps.COLLISION_DETECTION.Key)
        {
            // The copy is renewed first here too. The interval below is only stored, with no word
            // to the collision system.
            CollisionDetection = entity.GetCollisionDetection();
            entity.UpdateCollisionDetection();
        }
        else if (number == EngineEntityProps.COLLISION_INTERVAL.Key)
            CollisionInterval = entity.GetCollisionInterval();
        else if (number == EngineEntityProps.MAX_HEALTH.Key)
            MaxHealth = entity.GetMaxHealth();
    }

    /// <summary>
    /// Used as a condition, but it does work: it refreshes the part of the box that the key names,
    /// and its answer tells UpdateProperty whether to report a new size.
    /// </summary>
    private bool UpdateBox(Entity entity, int number)
    {
        if (number == EngineEntityProps.SIZE.Key)
            Size = entity.GetSize();
        else if (number == EngineEntityProps.SCALE.Key)
            Scale = entity.GetScale();
        else if (number == EngineEntityProps.FLIP_X.Key)
            FlipX = entity.IsFlipX();
        else if (number == EngineEntityProps.BOUNDS_PIVOT.Key)
            BoundsPivot = entity.GetBoundsPivot();
        else if (number == EngineEntityProps.BOUNDS_OFFSET.Key)
            BoundsOffset = entity.GetBoundsOffset();
        else
            return false;
        // Flipping counts as a change of the box because it can move the center. With a width of
        // 2, a pivot of 0 and a scale of 1, the center lies 1 to the right of the position,
        // flipped 1 to the left, while the size stays 2.
        return true;
    }
}
