using System.Runtime.CompilerServices;

namespace Lumo.Engine.Entities;

public partial class Entity
{
    // The collision system hears only of moves of 0.00001 units and more.
    private const float MIN_SQR_MOVE = 9.9999994e-11f;

    private Vector3 position;

    /// <summary>Where the entity stands: x along the lanes, y up, z across the lanes.</summary>
    public Vector3 Position
    {
        get => position;
        set
        {
            var moved = (value - position).SqrMagnitude >= MIN_SQR_MOVE;
            position = value;
            if (moved)
                UpdateCollisionPosition();
        }
    }

    /// <summary>Where it stood before its last physics step.</summary>
    public Vector3 PreviousPosition { get; set; }

    /// <summary>Units per tick.</summary>
    public Vector3 Velocity { get; set; }

    public bool IsOnGround { get; set; } = true;

    /// <summary>The velocity after one more step. Friction slows it along the ground, gravity pulls it down.</summary>
    public Vector3 GetNextVelocity(float simulationSpeed = 1)
    {
        var kept = MathF.Max(0, 1 - Cache.Friction);
        if (simulationSpeed != 1)
            kept = MathF.Pow(kept, simulationSpeed);
        return new Vector3(Velocity.X * kept, Velocity.Y - Cache.Gravity * simulationSpeed, Velocity.Z * kept);
    }

    /// <summary>The position after one more step, as if there were no ground.</summary>
    public Vector3 GetNextPosition(float simulationSpeed = 1) => GetNextPosition(GetNextVelocity(simulationSpeed), simulationSpeed);

    /// <summary>Moves the entity by one step, keeps it above its ground limit and reports contact with the ground.</summary>
    public void UpdatePhysics(float simulationSpeed = 1)
    {
        var velocity = GetNextVelocity(simulationSpeed);
        var next = GetNextPosition(velocity, simulationSpeed);
        var ground = Level.GetGroundY(next.X, next.Z);
        var limit = ground + Cache.GroundLimitOffset;

        PreviousPosition = position;
        Position = next with { Y = next.Y > limit ? next.Y : limit };

        var wasOnGround = IsOnGround;
        var held = next.Y <= limit && velocity.Y <= 0;
        Velocity = held ? velocity with { Y = 0 } : velocity;

        // Contact is judged against the ground itself, not against the limit that holds the entity.
        var onGround = next.Y <= ground;
        if (onGround == wasOnGround)
            return;
        if (onGround)
            OnContactGround(velocity);
        else
            OnLeaveGround();
        IsOnGround = onGround;
    }

    /// <summary>The middle of the entity's box.</summary>
    public Vector3 GetCenter()
    {
        var size = Vector3.Scale(Cache.Size, Cache.GetFinalScale());
        return position + Cache.BoundsOffset + Vector3.Scale(size, new Vector3(0.5f, 0.5f, 0.5f) - Cache.BoundsPivot);
    }

    public void SetCenter(Vector3 center) => Position = center - (GetCenter() - position);

    /// <summary>The size of the entity's box, never negative.</summary>
    public Vector3 GetScaledSize()
    {
        var size = Vector3.Scale(Cache.Size, Cache.GetFinalScale());
        return new Vector3(MathF.Abs(size.X), MathF.Abs(size.Y), MathF.Abs(size.Z));
    }

    public Bounds GetBounds() => Bounds.FromSize(GetCenter(), GetScaledSize());

    /// <summary>The height of the ground below the entity.</summary>
    public float GetGroundY() => Level.GetGroundY(position.X, position.Z);

    /// <summary>How high the entity is above the ground.</summary>
    public float GetRelativeY() => position.Y - GetGroundY();

    public void SetRelativeY(float value) => Position = position with { Y = GetGroundY() + value };

    public void OnContactGround(Vector3 velocity)
    {
        Definition.PostContactGround(this, velocity);
        var param = new LevelCallbacks.PostEntityContactGroundParams { entity = this, velocity = velocity };
        Level.Triggers.RunCallbackFiltered(LevelCallbacks.POST_ENTITY_CONTACT_GROUND, param, Definition.GetID());
    }

    public void OnLeaveGround()
    {
        Definition.PostLeaveGround(this);
        Level.Triggers.RunCallback(LevelCallbacks.POST_ENTITY_LEAVE_GROUND, new EntityCallbackParams(this));
    }

    private void LoadPhysicsFromSerializable(SerializableEntity seri)
    {
        PreviousPosition = seri.previousPosition;
        Position = seri.position;
        IsOnGround = seri.isOnGround;
        Velocity = seri.velocity;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private Vector3 GetNextPosition(Vector3 velocity, float simulationSpeed) =>
        position + Vector3.Scale(velocity, Vector3.One - Cache.VelocityDampen) * simulationSpeed;
}
