namespace Lumo.Vanilla.Detections;

/// <summary>The strip of lawn before a shooter that its shot would fly through.</summary>
public class DispenserDetector : Detector
{
    private const float DEFAULT_PROJECTILE_SIZE = 32;
    private const float HALF_HEIGHT = 500;

    /// <summary>Leaves out those below the shot.</summary>
    public bool ignoreLowEnemy;
    /// <summary>Leaves out those above the shot.</summary>
    public bool ignoreHighEnemy;
    /// <summary>Looks behind.</summary>
    public bool reversed;
    /// <summary>How many lanes below belong to it as well.</summary>
    public int innerLaneExpansion;
    /// <summary>How many lanes above belong to it as well.</summary>
    public int outerLaneExpansion;
    /// <summary>The shot, when it is not the shooter's ordinary one.</summary>
    public NamespaceID? projectileID;
    public Func<DetectionParams, IEntityCollider, bool>? colliderFilter;

    protected override Bounds GetDetectionBounds(Entity self)
    {
        var direction = reversed ? -1 : 1;
        var offset = self.ModifyShotOffset(self.GetShotOffset());
        var start = self.Position + offset with { X = offset.X * direction };
        var (height, depth) = (DEFAULT_PROJECTILE_SIZE, DEFAULT_PROJECTILE_SIZE);
        if (self.Level.Content.GetEntityDefinition(projectileID ?? self.GetProjectileID()) is { } projectile)
        {
            var size = projectile.GetSize();
            start += Vector3.Scale(size, projectile.GetBoundsPivot() - self.GetShotPivot());
            (height, depth) = (size.Y, size.Z);
        }

        var facing = self.GetFacingX() * direction;
        var length = GetCappedReach(self.GetRange(), start.X, facing);
        var (y, halfHeight) = (ignoreLowEnemy, ignoreHighEnemy) switch
        {
            (false, false) => (start.Y, HALF_HEIGHT),
            (true, false) => (start.Y + HALF_HEIGHT, HALF_HEIGHT),
            (false, true) => (start.Y + height - HALF_HEIGHT, HALF_HEIGHT),
            (true, true) => (start.Y, height / 2),
        };
        var lane = self.Level.GetGridHeight();
        var inner = lane * innerLaneExpansion;
        var outer = lane * outerLaneExpansion;
        return new Bounds(
            new Vector3(start.X + facing * length / 2, y, start.Z - inner / 2 + outer / 2),
            new Vector3(length / 2, halfHeight, (depth + inner + outer) / 2));
    }

    protected override bool ValidateCollider(DetectionParams param, IEntityCollider collider) =>
        ValidateTarget(param, collider.Entity) && colliderFilter?.Invoke(param, collider) != false;
}
