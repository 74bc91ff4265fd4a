/*
 * Answers questions of position without keeping any state. The comparisons along X turn round with
 * the facing, and the entity, distance and column forms build on the same idea. The overlap
 * helpers hand their boxes to Geometry or to the level. DetectionParams and the detectors have
 * their own checks; of these methods the base detector calls only CanDetect.
 */
namespace Lumo.Vanilla.Detections;

/// <summary>Where things are to each other. Before somebody means: on the side that one looks to.</summary>
public static class Detection
{
    /// <summary>
    /// How far below the ground the box for a cell reaches.
    /// </summary>
    private const float GROUND_DEPTH = 200;

    public static bool CanDetect(Entity entity) => !entity.IsInvisible();

    /// <summary>
    /// Strict, as is its counterpart for the rear: at equal X, neither is true.
    /// </summary>
    public static bool IsInTheFrontOf(float x1, float x2, bool x2FaceLeft) => x2FaceLeft ? x1 < x2 : x1 > x2;
    /// <summary>
    /// Asks whether the entity is past x in its own direction, not whether x lies before it: facing
    /// right at 500, it is true for x 400.
    /// </summary>
    public static bool IsInTheFrontOf(Entity entity, float x) => IsInTheFrontOf(entity.Position.X, x, entity.IsFacingLeft());
    public static bool IsInTheRearOf(float x1, float x2, bool x2FaceLeft) => x2FaceLeft ? x1 > x2 : x1 < x2;
    public static bool IsInTheRearOf(Entity entity, float x) => IsInTheRearOf(entity.Position.X, x, entity.IsFacingLeft());

    /// <summary>
    /// The target's facing counts, not the entity's. For a target at 500 that faces left, a
    /// distance of 40 puts the border at 460, and an entity at 450 is ahead.
    /// </summary>
    public static bool IsAheadOf(Entity entity, Entity target, float minDistance) =>
        IsInTheFrontOf(entity.Position.X, target.Position.X + minDistance * target.GetFacingX(), target.IsFacingLeft());
    /// <summary>
    /// The border is moved forward here too, so a positive distance also takes in entities that are
    /// a little ahead of the target.
    /// </summary>
    public static bool IsBehindOf(Entity entity, Entity target, float minDistance) =>
        IsInTheRearOf(entity.Position.X, target.Position.X + minDistance * target.GetFacingX(), target.IsFacingLeft());
    /// <summary>
    /// Both ends are left out: a target at 500 facing right with distances 40 and 100 accepts X
    /// between 540 and 600.
    /// </summary>
    public static bool IsAheadOfRange(Entity entity, Entity target, float minDistance, float maxDistance) =>
        IsAheadOf(entity, target, minDistance) && IsBehindOf(entity, target, maxDistance);

    /// <summary>
    /// Here the entity's own facing decides: in column 3 and facing left, it is ahead of column 5.
    /// </summary>
    public static bool IsAheadOfColumn(Entity entity, int column) =>
        entity.IsFacingLeft() ? entity.GetColumn() < column : entity.GetColumn() > column;
    public static bool IsBehindOfColumn(Entity entity, int column) =>
        entity.IsFacingLeft() ? entity.GetColumn() > column : entity.GetColumn() < column;
    /// <summary>
    /// Not being behind includes standing in the column itself.
    /// </summary>
    public static bool IsAheadOfOrAtColumn(Entity entity, int column) => !IsBehindOfColumn(entity, column);
    public static bool IsBehindOfOrAtColumn(Entity entity, int column) => !IsAheadOfColumn(entity, column);

    /// <summary>The ranges begin at y.</summary>
    public static bool IsYCoincide(float y1, float length1, float y2, float length2) =>
        Geometry.DoRangesIntersect(y1, y1 + length1, y2, y2 + length2);
    /// <summary>The ranges are centred on x.</summary>
    public static bool IsXCoincide(float x1, float length1, float x2, float length2) =>
        Geometry.DoRangesIntersect(x1 - length1 / 2, x1 + length1 / 2, x2 - length2 / 2, x2 + length2 / 2);
    /// <summary>The ranges are centred on z.</summary>
    public static bool IsZCoincide(float z1, float length1, float z2, float length2) => IsXCoincide(z1, length1, z2, length2);
    /// <summary>
    /// Looks only at the bottom; together with CoincidesYUp it tells whether y lies strictly inside
    /// the height of the bounds.
    /// </summary>
    public static bool CoincidesYDown(Bounds bounds, float y) => bounds.Min.Y < y;
    public static bool CoincidesYUp(Bounds bounds, float y) => y < bounds.Max.Y;
    public static bool IsInSameRow(Entity entity, Entity other) => entity.GetLane() == other.GetLane();

    public static bool Intersects(Hitbox hitbox1, Hitbox hitbox2) => Geometry.IntersectsOptimized(hitbox1.GetBounds(), hitbox2.GetBounds());
    public static bool Intersects(Vector3 center1, Vector3 size1, Vector3 center2, Vector3 size2) =>
        Geometry.IntersectsOptimized(Bounds.FromSize(center1, size1), Bounds.FromSize(center2, size2));

    /// <summary>Adds whatever stands on the ground of a cell.</summary>
    public static void OverlapGridGroundNonAlloc(
        LevelEngine level, int column, int lane, OverlapParams param, List<IEntityCollider> results)
    {
        // The column's X is its left edge, so half a cell is added to reach the middle.
        var x = level.GetColumnX(column) + level.GetGridWidth() / 2;
        var z = level.GetEntityLaneZ(lane);
        // Lowered by half the depth, so that the top of the box lies exactly at ground level.
        var center = new Vector3(x, level.GetGroundY(x, z) - GROUND_DEPTH / 2, z);
        level.OverlapBoxNonAlloc(center, new Vector3(level.GetGridWidth(), GROUND_DEPTH, level.GetGridHeight()), param, results);
    }
}
