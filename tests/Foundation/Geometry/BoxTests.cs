/*
 * Tests overlap between boxes and other still shapes, mostly just at and just beyond the point of
 * contact. The unit box around the origin is the fixed partner, so the expected limits follow from
 * its faces at -0.5 and 0.5. Where several methods answer the same question, the same row is given
 * to them and they must agree.
 */
using static Lumo.Foundation.Geometry.Geometry;

namespace Lumo.Foundation.Tests.Geometry;

public class BoxTests
{
    /// <summary>
    /// Bounds takes a centre and half the size, so this box has edges of length 1.
    /// </summary>
    private static readonly Bounds unit = new(Vector3.Zero, Vector3.One * 0.5f);

    private static Bounds UnitAt(float x, float y = 0, float z = 0) => new(new(x, y, z), Vector3.One * 0.5f);

    /// <summary>
    /// The last column ignores height: at y 1.01 the boxes are apart, but their bottom rectangles
    /// still coincide.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 0, true, true)]
    [InlineData(0, -1, 0, true, true)]
    [InlineData(1.01f, 0, 0, false, false)]
    [InlineData(0, 1.01f, 0, false, true)]
    [InlineData(0.5f, 0.5f, -1.01f, false, false)]
    public void Touching_boxes_overlap(float x, float y, float z, bool expected, bool onGround)
    {
        var other = UnitAt(x, y, z);
        Assert.Equal(expected, IntersectsOptimized(unit, other));
        Assert.Equal(expected, IntersectsOptimized(other, unit));
        Assert.Equal(onGround, OverlapOptimized(GetBottomRect(unit), GetBottomRect(other)));
        Assert.Equal(onGround, DoRectsOverlap(Vector2.Zero, Vector2.One, new(x, z), Vector2.One));
    }

    /// <summary>
    /// Ends are put in order first: 3 to 1 covers 1 to 3 and meets 2 to 5. A shared end counts as
    /// meeting.
    /// </summary>
    [Theory]
    [InlineData(3, 1, 2, 5, true)]
    [InlineData(1, 2, 2, 3, true)]
    [InlineData(1, 2, 4, 3, false)]
    public void Ranges_may_come_in_either_order(float start1, float end1, float start2, float end2, bool expected) =>
        Assert.Equal(expected, DoRangesIntersect(start1, end1, start2, end2));

    /// <summary>
    /// At 1.4, 1.4 the gap is 0.9 on both axes, but the nearest corner is about 1.27 away, so
    /// radius 1 misses.
    /// </summary>
    [Theory]
    [InlineData(1.5f, 0, 0, 1, true)]
    [InlineData(1.51f, 0, 0, 1, false)]
    [InlineData(1.4f, 1.4f, 0, 1, false)]
    [InlineData(0, 0, 0, 0, true)]
    public void Spheres_meet_boxes_at_their_nearest_point(float x, float y, float z, float radius, bool expected)
    {
        Assert.Equal(expected, CollideBetweenCubeAndSphere(unit, new(x, y, z), radius));
        // This overload takes the full size of the box, not half of it.
        Assert.Equal(expected, CollideBetweenCubeAndSphere(new(x, y, z), radius, Vector3.Zero, Vector3.One));
        // A round box of size zero is just a sphere.
        Assert.Equal(expected, CollideBetweenCubeAndRoundCube(new(new(x, y, z), Vector3.Zero, radius), unit));
    }

    [Fact]
    public void Capsules_and_round_boxes_reach_as_far_as_their_radius()
    {
        // The capsule's line runs 0.5 above the top face, so radius 0.5 touches and 0.4 does not.
        Assert.True(CollideBetweenCubeAndCapsule(new(new(-3, 1, 0), new(3, 1, 0), 0.5f), unit));
        Assert.False(CollideBetweenCubeAndCapsule(new(new(-3, 1, 0), new(3, 1, 0), 0.4f), unit));
        // The nearest end, at x -2.5, is 2 from the face at -0.5, and the result is squared.
        Assert.Equal(4, GetSegmentAABBSqrDistance(new(-5, 0, 0), new(-2.5f, 0, 0), unit));
        // Half of the size 4 puts the flat face at x 1, which leaves a gap of 0.5 for the radius
        // to bridge.
        Assert.True(CollideBetweenCubeAndRoundCube(new(new(3, 0, 0), new(4, 1, 1), 0.5f), unit));
        Assert.False(CollideBetweenCubeAndRoundCube(new(new(3, 0, 0), new(4, 1, 1), 0.4f), unit));
    }

    /// <summary>
    /// Length is 2 and radius 0.5. At 1.5 along the axis the end only touches the box, which does
    /// not count here, unlike for boxes. An axis value outside the three gives false.
    /// </summary>
    [Theory]
    [InlineData(Axis.X, 1.4f, 0, 0, true)]
    [InlineData(Axis.X, 1.5f, 0, 0, false)]
    [InlineData(Axis.Y, 0, 1.4f, 0, true)]
    [InlineData(Axis.Z, 0, 0, 1.4f, true)]
    [InlineData(Axis.Z, 1.4f, 0, 0, false)]
    [InlineData(Axis.Y, 0.8f, 0, 0.8f, true)]
    [InlineData(Axis.Y, 0.9f, 0, 0.9f, false)]
    [InlineData((Axis)3, 0, 0, 0, false)]
    public void Cylinders_lie_along_their_axis(Axis axis, float x, float y, float z, bool expected) =>
        Assert.Equal(expected, CollideBetweenCubeAndCylinder(new(axis, new(x, y, z), 2, 0.5f), unit));

    [Fact]
    public void Convex_shapes_agree_with_the_box_test()
    {
        Assert.True(GJK.CheckCollision(new AABBCube(unit), new AABBCube(unit)));
        Assert.False(GJK.CheckCollision(new AABBCube(unit), new AABBCube(UnitAt(3))));
        var rng = new RandomGenerator(6);
        var disagreements = 0;
        for (var i = 0; i < 2000; i++)
        {
            // Boxes meet up to a distance of 1 per axis, so offsets up to 1.5 produce both
            // outcomes.
            var other = UnitAt(rng.Next(-1.5f, 1.5f), rng.Next(-1.5f, 1.5f), rng.Next(-1.5f, 1.5f));
            if (GJK.CheckCollision(new AABBCube(unit), new AABBCube(other)) != IntersectsOptimized(unit, other))
                disagreements++;
        }
        Assert.Equal(0, disagreements);
    }

    [Fact]
    public void A_capsule_without_direction_gives_its_first_point()
    {
        var capsule = new Capsule(new(1, 0, 0), new(3, 0, 0), 2);
        // A zero direction returns the first point without adding the radius. Otherwise only the
        // direction counts, not its length: 3 + 2 = 5.
        Assert.Equal(new Vector3(1, 0, 0), capsule.GetFarthestPointInDirection(Vector3.Zero));
        Assert.Equal(new Vector3(5, 0, 0), capsule.GetFarthestPointInDirection(new(9, 0, 0)));
        Assert.Equal(new Vector3(2, 0, 0), capsule.GetCenter());
    }
}
