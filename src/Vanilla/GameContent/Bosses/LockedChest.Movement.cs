namespace Lumo.Vanilla.GameContent.Bosses;

public partial class LockedChest
{
    private const float JUMP_SECONDS = 0.5f;
    private const float HOP_SPEED = 10;
    private const int KNIGHT_STEPS = 3;

    private static readonly int[] knightLanes = [-1, -2, 1, 2];

    public static Vector3 GetNewJumpTarget(Entity chest)
    {
        var (columns, lanes) = GetNewJumpTargetGridOffset(chest);
        return chest.Level.GetEntityGridPosition(chest.GetColumn() + columns, chest.GetLane() + lanes);
    }

    public static Vector3 GetNewChargeTarget(Entity chest)
    {
        var (columns, lanes) = GetNewJumpTargetGridOffset(chest);
        return chest.Level.GetEntityGridPosition(chest.GetColumn() + columns + KNIGHT_STEPS * Math.Sign(columns), chest.GetLane() + lanes);
    }

    /// <summary>Like a knight, and away from the edges.</summary>
    public static (int Columns, int Lanes) GetNewJumpTargetGridOffset(Entity chest)
    {
        var level = chest.Level;
        var column = chest.GetColumn();
        var direction = column < 2 ? 1 : column < level.GetMaxColumnCount() - 2 ? (int)chest.GetFacingX() : -1;
        var lane = chest.GetLane();
        var candidates = knightLanes.Where(offset => lane + offset >= 0 && lane + offset < level.GetMaxLaneCount()).ToArray();
        if (candidates.Length == 0)
            return (KNIGHT_STEPS * direction, 0);
        var lanes = candidates.Random(chest.RNG);
        return ((KNIGHT_STEPS - Math.Abs(lanes)) * direction, lanes);
    }

    public static void StartJump(Entity chest, float inAirSeconds, Vector3 target)
    {
        chest.Velocity = VanillaProjectileExt.GetLobVelocityByTime(
            chest.Position, target, Ticks.FromSeconds(inAirSeconds), chest.GetGravity());
        SetFlipX(chest, target.X > chest.Position.X);
    }

    public static void Hop(Entity chest, float speed) => chest.Velocity = new Vector3(0, speed, 0);
    private static void Hop(Entity chest) => Hop(chest, HOP_SPEED);
    public static void UpdateFlipX(Entity chest) => SetFlipX(chest, chest.Position.X < chest.Level.GetLawnCenterX());

    /// <summary>What the eye still sees of a fast chest.</summary>
    public static void SpawnShadow(Entity chest, bool front)
    {
        var param = chest.GetSpawnParams();
        param.SetProperty(EngineEntityProps.DISPLAY_SCALE, chest.GetDisplayScale());
        param.SetProperty(EngineEntityProps.FLIP_X, chest.IsFlipX());
        param.SetProperty(LogicEntityProps.VARIANT, GetShadowVariant(chest, front));
        chest.Spawn(VanillaEffectID.lockedChestShadow, chest.Position, param);
    }

    public static int GetShadowVariant(Entity chest, bool front) => (front ? 2 : 0) + (GetPhase(chest) == PHASE_2 ? 1 : 0);

    public static bool IsValidAttackTarget(Entity chest, Entity target) =>
        chest.IsHostile(target) && target.IsVulnerableEntity() && !target.IsInvincible() && Detection.CanDetect(target);

    public static bool HasAnyEnemy(Entity chest) => chest.Level.EntityExists(target => IsValidAttackTarget(chest, target));

    public static int FindRandomLaneWithEnemies(Entity chest) =>
        chest.Level.FindEntities(target => IsValidAttackTarget(chest, target)).GroupBy(static target => target.GetLane()).Random(chest.RNG).Key;

    /// <summary>Amethyst draws it, until it has felt one.</summary>
    public static Entity? FindHighJumpSmashTargetEntity(Entity chest)
    {
        using var lease = ListPool<Entity>.Rent(out var highJumpSearchBuffer);
        chest.Level.FindEntitiesNonAlloc(target => IsValidAttackTarget(chest, target), highJumpSearchBuffer);
        if (HaveBeenPricked(chest))
            highJumpSearchBuffer.RemoveAll(static target => target.IsEntityOf(VanillaContraptionID.amethystPylon));
        else if (highJumpSearchBuffer.Exists(static target => target.IsEntityOf(VanillaContraptionID.amethystPylon)))
            highJumpSearchBuffer.RemoveAll(static target => !target.IsEntityOf(VanillaContraptionID.amethystPylon));
        return highJumpSearchBuffer.Count > 0 ? highJumpSearchBuffer.Random(chest.RNG) : null;
    }

    public static Vector3 FindHighJumpSmashTarget(Entity chest)
    {
        var position = (FindHighJumpSmashTargetEntity(chest) ?? chest).Position;
        return position with { Y = chest.Level.GetGroundY(position) };
    }

    public static Entity? SpawnSmashTarget(Entity chest, Vector3 position)
    {
        var target = chest.Spawn(VanillaEffectID.aimTarget, position);
        target?.SetParent(chest);
        SetSmashTargetID(chest, target is null ? null : new EntityID(target));
        return target;
    }

    public static void RemoveSmashTarget(Entity chest)
    {
        if (GetSmashTargetID(chest)?.GetEntity(chest.Level) is { } target && target.ExistsAndAlive())
            target.Remove();
        SetSmashTargetID(chest, null);
    }
}
