namespace Lumo.Vanilla.Detections;

/// <summary>
/// Finds what is inside a box beside an entity. One detector serves all entities of its owner, so it remembers nothing about them.
/// Among equals the last candidate wins.
/// </summary>
public abstract partial class Detector
{
    /// <summary>The types of entities that may be found.</summary>
    public int mask = EntityCollisionHelper.MASK_VULNERABLE;
    public FactionTarget factionTarget = FactionTarget.Hostile;
    public bool canDetectInvisible;
    public bool includeSelf;
    /// <summary>Finds entities that hide from such searches too.</summary>
    public bool includeOverlapDisabled;

    protected abstract Bounds GetDetectionBounds(Entity self);

    protected virtual bool ValidateCollider(DetectionParams param, IEntityCollider collider) => ValidateTarget(param, collider.Entity);

    /// <summary>Whether it would be a target, wherever it is.</summary>
    public bool IsTarget(DetectionParams self, Entity? target) => ValidateTarget(self, target);

    protected virtual bool ValidateTarget(DetectionParams self, Entity? target) =>
        target is not null
        && (includeSelf || target != self.entity)
        && !target.IsDead
        && EngineEntityExt.IsFactionTarget(self.faction, target.GetFaction(), factionTarget)
        && (canDetectInvisible || Detection.CanDetect(target));

    protected static bool TargetInLawn(Entity target) => TargetInLawn(target.Position.X);
    protected static bool TargetInLawn(float x) => x > LevelPositions.GetAttackBorderX(false) && x < LevelPositions.GetAttackBorderX(true);

    protected static Vector3 GetEntitySize(NamespaceID? id, Vector3 defaultSize) => Global.Game.GetEntityDefinition(id)?.GetSize() ?? defaultSize;
    protected static Vector3 GetProjectileSize(Entity entity, Vector3 defaultSize) => GetEntitySize(entity.GetProjectileID(), defaultSize);
}
