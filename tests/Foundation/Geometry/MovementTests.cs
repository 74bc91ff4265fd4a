/*
 * Tests moving boxes, segments and rays against still or moving targets. Results come as a
 * fraction of the movement or a multiple of the ray's direction, together with the point of
 * contact in some methods. The cases cover both sides of a target, movement that stops short or
 * leads away, and starts that already overlap.
 */
using static Lumo.Foundation.Geometry.Geometry;

namespace Lumo.Foundation.Tests.Geometry;

public class MovementTests
{
    private static readonly Bounds unit = new(Vector3.Zero, Vector3.One * 0.5f);

    [Fact]
    public void A_moving_box_meets_a_still_one()
    {
        // The target spans x 5 to 7, while the moving box is given by its full size of 2. Its
        // centre therefore makes contact at 4, after 4 of 10 units, or at 8 when coming from the
        // other side.
        var target = new Bounds(new(6, 0, 0), Vector3.One);
        var size = Vector3.One * 2;
        Assert.True(CalculateAABBCollisionTime(Vector3.Zero, new(10, 0, 0), size, target, out var time));
        Assert.Equal(0.4f, time);
        Assert.True(CalculateAABBCollisionTime(new(12, 0, 0), new(2, 0, 0), size, target, out time));
        Assert.Equal(0.4f, time);
        Assert.False(CalculateAABBCollisionTime(Vector3.Zero, new(3, 0, 0), size, target, out time));
        // Without movement, mere contact at x 4 is no hit.
        Assert.False(CalculateAABBCollisionTime(new(4, 0, 0), new(4, 0, 0), size, target, out time));
        Assert.Equal(0, time);
        Assert.True(CalculateAABBCollisionTime(new(5, 0, 0), new(5, 0, 0), size, target, out time));
        // A box that already overlaps and does not move has no moment of entry, so the time is
        // negative infinity. Callers cannot rely on a hit having a time of at least 0.
        Assert.Equal(float.NegativeInfinity, time);
    }

    /// <summary>
    /// A path may end too early, lead away or pass at a distance. Overlap at the start is a hit
    /// even if the boxes then part.
    /// </summary>
    [Theory]
    [InlineData(5, 0, -5, 0, true)]
    [InlineData(5, 0, 4, 0, false)]
    [InlineData(5, 0, 9, 0, false)]
    [InlineData(5, 5, -5, 5, false)]
    [InlineData(5, 5, 4, 4, false)]
    [InlineData(5, 5, -5, -5, true)]
    [InlineData(5, 0, -5, 9, false)]
    [InlineData(0.5f, 0, 9, 0, true)]
    public void Swept_boxes_meet_on_their_way_only(float x0, float y0, float x1, float y1, bool expected)
    {
        // The same movement, done by one box or shared by both.
        Vector3 from = new(x0, y0, 0), to = new(x1, y1, 0);
        // End positions are passed before start positions: the first box rests at zero and the
        // second goes from x0, y0 to x1, y1.
        Assert.Equal(expected, AABBSweep(Vector3.One, Vector3.One, Vector3.Zero, to, Vector3.Zero, from, out var first, out var last));
        var half = (to - from) * 0.5f;
        // The boxes now move half the way each in opposite directions, so their relative movement,
        // and thus the answer, is unchanged.
        Assert.Equal(expected, AABBSweep(Vector3.One, Vector3.One, -half, from + half, Vector3.Zero, from, out _, out _));
        if (expected)
            Assert.True(first is >= 0 and <= 1 && last >= first);
    }

    [Fact]
    public void Segments_and_rays_enter_boxes()
    {
        Assert.True(CollideBetweenCubeAndLine(new(-2, 0, 0), new(2, 0, 0), unit, out var tMin, out var tMax));
        // The segment is 4 long, enters after 1.5 and leaves after 2.5, hence 0.375 and 0.625.
        Assert.Equal((0.375f, 0.625f), (tMin, tMax));
        Assert.False(CollideBetweenCubeAndLine(new(-2, 0, 0), new(-1, 0, 0), unit));
        Assert.False(CollideBetweenCubeAndLine(new(-2, 1, 0), new(2, 1, 0), unit));

        Assert.True(RayIntersectsBox(new(-2, 0, 0), new(2, 0, 0), unit, out var distance, out var point));
        // The second argument was a direction of length 2, and distance counts in that length: 1.5
        // / 2 = 0.75.
        Assert.Equal((0.75f, new Vector3(-0.5f, 0, 0)), (distance, point));
        Assert.True(RayIntersectsBox(new(0.25f, 0, 0), Vector3.Up, unit, out distance, out point));
        // A ray that starts inside hits at once, at its own origin.
        Assert.Equal((0, new Vector3(0.25f, 0, 0)), (distance, point));
        Assert.False(RayIntersectsBox(new(2, 0, 0), Vector3.Right, unit, out _, out _));
    }

    [Fact]
    public void Segments_cross_in_a_point()
    {
        Vector2 a1 = new(0, 0), a2 = new(2, 2), b1 = new(0, 2), b2 = new(2, 0);
        Assert.True(DoLinesIntersect(a1, a2, b1, b2, out var point));
        Assert.Equal(Vector2.One, point);
        Assert.True(DoLinesIntersectNormal(a1, a2, b1, b2, out point));
        Assert.Equal(Vector2.One, point);
        // Segments that only share an end point do not intersect for this method.
        Assert.False(DoLinesIntersect(a1, a2, a2, b2));
        // These segments lie on one line, so there is no single crossing; the point is then zero.
        Assert.False(DoLinesIntersectNormal(a1, a2, a1, new(4, 4), out point));
        Assert.Equal(Vector2.Zero, point);
    }

    /// <summary>
    /// The segment stands at x 5 between y -1 and 1. The direction's length has no effect, while 1,
    /// 5 would pass x 5 at y 25 and miss.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 5, 0)]
    [InlineData(100, 0, 5, 0)]
    [InlineData(1, 0.1f, 5, 0.5f)]
    [InlineData(-1, 0, 0, 0)]
    [InlineData(0, 1, 0, 0)]
    [InlineData(1, 5, 0, 0)]
    public void A_ray_meets_a_segment_before_it(float dirX, float dirY, float x, float y)
    {
        var hit = DoLineAndRayIntersect(new(5, -1), new(5, 1), Vector2.Zero, new(dirX, dirY), out var point);
        // Hits have x 5 and misses return the zero point, so x also tells the expected answer.
        Assert.Equal(x != 0, hit);
        Assert.Equal(new Vector2(x, y), point);
    }

    [Fact]
    public void A_ray_meets_the_first_edge_of_a_rectangle()
    {
        // The rectangle spans x 2 to 6 and y -1 to 1. From outside the nearer edge wins; from
        // inside the edge ahead is found.
        var rect = new Rect(2, -1, 4, 2);
        Assert.True(DoRectAndRayIntersect(rect, Vector2.Zero, Vector2.Right, out var point));
        Assert.Equal(new Vector2(2, 0), point);
        Assert.True(DoRectAndRayIntersect(rect, new(3, 0), Vector2.Up * 7, out point));
        Assert.Equal(new Vector2(3, 1), point);
        Assert.False(DoRectAndRayIntersect(rect, Vector2.Zero, Vector2.Left, out _));
        Assert.False(DoRectAndRayIntersect(rect, new(2, -5), Vector2.Zero, out _));
    }
}
